namespace LadleLane.Game;

public sealed partial class ItemGetAnimPopup
{
    private const float GetTime = 1.5f, upDuration = 0.5f;

    /// <summary>Where the parcel opens, and how high the outfit leaps out of it.</summary>
    private const float Mouth = -40, Leap = 190;

    private readonly Showcase getAnim = new("getAnim") { Anchor = Anchor.Fill, ViewHeight = 4.4f, Focus = new Vector3(0, 0.35f, 0) };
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
    private Parcel parcel = null!;

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        Popup.Overlay.Add(new Panel("night", new PanelLook(Tone.Of("veil").WithAlpha(215), 0))
        {
            Anchor = Anchor.Fill,
            BlocksPresses = false,
        });
        Popup.Container.AddAll(rotateAnim, getAnim, stars, itemImage, itemName);
        parcel = new Parcel(getAnim.Set);
        Popup.Overlay.Clicked += OnClick;
        rotateAnim.AddBehaviour<Turning>();
    }

    /// <summary>The parcel comes, and shakes. Gives how long it is there.</summary>
    private float PlayGet()
    {
        Tween.Kill(itemImage);
        itemName.SetActive(false);
        getAnim.SetActive(true);
        parcel.Arrive(GetTime - Overlap);
        return GetTime;
    }

    private void Reveal(bool item)
    {
        itemImage.SetActive(item);
        rotateAnim.SetActive(item);
    }

    /// <summary>Out of the open parcel.</summary>
    private void ScaleUp()
    {
        parcel.Burst();
        ScreenSound.Star();
        stars.Play(0.9f);
        Tween.Run(itemImage, upDuration, Rise).Ease(Ease.Linear).Unscaled().Done(Land);
    }

    /// <summary>An empty stage would still cost time under the turning light.</summary>
    private void Land()
    {
        itemName.SetActive(true);
        getAnim.SetActive(false);
    }

    private void Rise(float share)
    {
        itemImage.Offset = new Vector2(0, Mouth * (1 - share) - Leap * MathF.Sin(share * MathF.PI));
        itemImage.LocalScale = new Vector3(0.15f + 0.85f * Ease.OutBack(share));
    }
}
