namespace LadleLane.Game;

public sealed partial class NewAnimalFriendEffectPopup
{
    private const float ShakeTime = 1.3f, LeapTime = 0.5f;

    private readonly Picture rays = new("rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm };
    private readonly Burst stars = new("stars", "star", 14, 500, 90);
    private readonly Column welcome = new("welcome") { Fit = true, Gap = 44, Offset = new Vector2(0, 590) };
    private readonly Label friendName = Caption("friendName", 66);
    private readonly Label headline = Caption("headline", 92);

    private readonly Showcase window = new("friend")
    {
        Size = new Vector2(1060, 1500),
        Offset = new Vector2(0, -290),
        ViewHeight = 3.45f,
        Focus = new Vector3(0, 1.31f, 0),
    };

    private Parcel parcel = null!;
    private SceneObject? body;

    protected override void Build()
    {
        Popup.Swells = false;
        parcel = new Parcel(window.Set);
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
        body?.Destroy();
        ScreenSound.Card();
        await parcel.Arrive(ShakeTime).Finished(token);
    }

    /// <summary>The friend's picture is a photo of its body, which stands here itself. An unknown one leaves the parcel empty.</summary>
    private void Present(AllItemInfo? item, int count)
    {
        ShowWords(true);
        parcel.Burst();
        stars.Play(0.9f);
        friendName.SetActive(item is not null);
        if (item is null) return;
        friendName.SetCatText(TextUtil.GetLocalizingText(item.ItemLocalName) + (count > 1 ? $" ×{count}" : ""));
        body = Props.Make(item.ItemIconImage.Replace("Photo_", ""), window.Set);
        Tween.Run(body, LeapTime, Leap).Ease(Ease.Linear).Unscaled().Done(() => headline.SetActive(true));
    }

    /// <summary>Out of the open parcel, and onto the ground before it.</summary>
    private void Leap(float share)
    {
        body!.LocalPosition = new Vector3(0, 0.5f * (1 - share) + 0.5f * MathF.Sin(share * MathF.PI), share);
        body.LocalScale = new Vector3(0.2f + 0.8f * Ease.OutBack(share));
    }

    private void ShowWords(bool shown)
    {
        foreach (var part in (Widget[])[rays, welcome]) part.SetActive(shown);
        headline.SetActive(false);
    }
}
