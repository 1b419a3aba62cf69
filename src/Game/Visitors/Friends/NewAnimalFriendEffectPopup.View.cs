namespace LadleLane.Game;

public sealed partial class NewAnimalFriendEffectPopup
{
    private const float ShakeTime = 1.3f;

    private readonly Picture rays = new("rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm };
    private readonly Burst stars = new("stars", "star", 14, 500, 90);
    private readonly Column welcome = new("welcome") { Fit = true, Gap = 44, Offset = new Vector2(0, 590) };
    private readonly Label friendName = Caption("friendName", 66);
    private readonly Label headline = Caption("headline", 92);

    private readonly Showcase window = new("friend")
    {
        Size = new Vector2(1060, 1000),
        Offset = new Vector2(0, -40),
        ViewHeight = 2.3f,
        Focus = new Vector3(0, 0.72f, 0),
    };

    private SceneObject? onShow;

    protected override void Build()
    {
        Popup.Swells = false;
        Popup.Container.AddAll(rays, window, stars, headline, welcome);
        headline.Localise("friend_new").Offset = new Vector2(0, -660);
        headline.Colour = Tone.Of("brick");
        welcome.Add(friendName);
        var closeBtn = welcome.Add(new TextButton("closeBtn", "friend_welcome").Mark("new_friend_close"));
        closeBtn.Clicked += Popup.Hide;
        closeBtn.Clicked += ScreenSound.Close;
    }

    private static Label Caption(string name, float letterSize) =>
        new(name) { Size = new Vector2(960, letterSize * 1.6f), LetterSize = letterSize };

    private async Task ShakeParcel(CancellationToken token)
    {
        ShowWords(false);
        var parcel = PutOnShow("Gift_Box");
        ScreenSound.Card();
        Tween.Run(parcel, ShakeTime, share =>
        {
            parcel.LocalScale = new Vector3(1.3f + 0.4f * share);
            parcel.LocalRotation = Angles.ToRotation(new Vector3(0, -25, MathF.Sin(share * share * 44) * 12 * share));
        }).Ease(Ease.Linear).Unscaled();
        await Wait.Unscaled(ShakeTime, token);
    }

    /// <summary>The friend's picture is a photo of its body, and here stands the body itself.</summary>
    private void Present(AllItemInfo? item, int count)
    {
        if (item is null) return;
        ShowWords(true);
        friendName.SetCatText(TextUtil.GetLocalizingText(item.ItemLocalName) + (count > 1 ? $" ×{count}" : ""));
        var body = PutOnShow(item.ItemIconImage.Replace("Photo_", ""));
        body.LocalScale = new Vector3(0.3f);
        body.TweenScale(Vector3.One, 0.45f).Ease(Ease.OutBack).Unscaled();
        stars.Play(0.9f);
    }

    private SceneObject PutOnShow(string address)
    {
        onShow?.Destroy();
        return onShow = Props.Make(address, window.Set);
    }

    private void ShowWords(bool shown)
    {
        foreach (var part in (Widget[])[rays, headline, welcome]) part.SetActive(shown);
    }
}
