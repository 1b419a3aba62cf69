namespace LadleLane.Game;

public sealed partial class ItemGetAnimPopup
{
    private const float GetTime = 1.5f, upScale = 0.35f, upDuration = 0.8f;

    private readonly Picture getAnim = new("getAnim", "gift") { Size = new Vector2(360) };
    private readonly Picture rotateAnim = new("rotateAnim") { Size = new Vector2(1000), Sprite = Rays.Alone };
    private readonly Picture itemImage = new("itemImage") { Size = new Vector2(460) };
    private readonly Label itemName = new("itemName")
    {
        Size = new Vector2(900, 110),
        Offset = new Vector2(0, 380),
        LetterSize = 76,
        Colour = Tone.White,
        Edge = Tone.Ink,
        Wraps = false,
    };
    private readonly Burst stars = new("stars", "star", 12, 420, 80);

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        Popup.Overlay.Add(new Panel("night", new PanelLook(Tone.Of("veil").WithAlpha(215), 0))
        {
            Anchor = Anchor.Fill,
            BlocksPresses = false,
        });
        Popup.Container.AddAll(rotateAnim, getAnim, itemImage, itemName, stars);
        Popup.Overlay.Clicked += OnClick;
        rotateAnim.AddBehaviour<Turning>();
    }

    /// <summary>The parcel drops in and shakes ever harder. Gives how long it takes.</summary>
    private float PlayGet()
    {
        Tween.Kill(getAnim);
        Tween.Run(getAnim, GetTime, share =>
        {
            getAnim.Offset = new Vector2(0, -500 * (1 - Ease.OutBounce(Math.Min(1, share * 2.4f))));
            getAnim.LocalRotation = Turning.By(MathF.Sin(share * 60) * 16 * Math.Max(0, share - 0.3f));
        }).Ease(Ease.Linear).Unscaled();
        return GetTime;
    }

    private void Reveal(bool item)
    {
        getAnim.SetActive(!item);
        itemImage.SetActive(item);
        itemName.SetActive(item);
        rotateAnim.SetActive(item);
    }

    private void ScaleUp()
    {
        stars.Play(0.9f);
        Tween.Kill(itemImage);
        itemImage.LocalScale = new Vector3(0.9f);
        itemImage.PunchScale(new Vector3(upScale), upDuration).Unscaled().Done(() => itemImage.LocalScale = Vector3.One);
    }
}
