namespace LadleLane.Game;

public sealed partial class ShortCutBtn
{
    public enum eBtnType { Maneki, Thief, Seller, Cotton, RiceBall, Ramen }

    private readonly List<BtnInfo> listBtnInfo =
    [
        .. Tagged<HasShortcutAttribute>.Methods.Select(feature => (Shortcut)feature.Call()!)
            .OrderBy(shortcut => shortcut.Type).Select(shortcut => new BtnInfo(shortcut)),
    ];

    private int ShownCount => listBtnInfo.Count(info => info.IsActive);

    private sealed class BtnInfo(Shortcut shortcut)
    {
        private readonly RedDot goRedDot = new() { Size = new Vector2(36) };

        public Button goBtn { get; } = new(shortcut.Type.ToString());

        public Func<SceneObject?> Target => shortcut.Target;

        public bool IsActive => goBtn.ActiveSelf;

        public bool IsRedDotActive => goRedDot.ActiveSelf;

        public string Sign => shortcut.Sign;

        /// <summary>Since the last look there is something for the player.</summary>
        public bool HasNews { get; private set; }

        public Button Build()
        {
            goBtn.Add(new Picture("Sign", shortcut.Sign) { Anchor = Anchor.Fill, Size = new Vector2(-6) });
            goBtn.Add(goRedDot);
            goBtn.SetActive(false);
            return goBtn;
        }

        public void UpdateActive()
        {
            goBtn.SetActive(shortcut.IsThere());
            UpdateRedDot();
        }

        private void UpdateRedDot()
        {
            var hadSomething = IsRedDotActive;
            goRedDot.SetActive(IsActive && shortcut.HasSomething());
            HasNews = IsRedDotActive && !hadSomething;
        }
    }
}
