namespace LadleLane.Game;

/// <summary>A cat that breathes in its sleep, under a moon that doesn't move.</summary>
public sealed class SleepingCat : Widget
{
    /// <summary>Enough for so slow a motion, and a frame in which nothing changes isn't drawn at all.</summary>
    private const int PicturesASecond = 15;

    private readonly Picture face;
    private readonly Label[] snores = new Label[3];

    public SleepingCat(string name) : base(name)
    {
        Size = new Vector2(600, 400);
        Add(new Panel("moon", new PanelLook(Tone.Of("moon"), 400)) { Size = new Vector2(390), BlocksPresses = false });
        face = Add(new Picture("face", "cat_asleep")
        {
            Anchor = Anchor.Centre.WithPivot(0.5f, 1),
            Offset = new Vector2(0, 150),
            Size = new Vector2(280),
        });
        for (var i = 0; i < snores.Length; i++)
            snores[i] = Add(new Label($"snore {i + 1}", "z") { LetterSize = 50 + 18 * i, Colour = Tone.Cream });
        AddBehaviour(new Breath(this));
    }

    private void Breathe()
    {
        var time = Math.Floor(Clocks.Real * PicturesASecond) / PicturesASecond / 4 % 1;
        face.LocalScale = new Vector3(1, 1 + 0.03f * MathF.Sin((float)time * MathF.Tau), 1);
        for (var i = 0; i < snores.Length; i++)
        {
            var share = (float)((time + i / 3.0) % 1);
            snores[i].Offset = new Vector2(150 + 110 * share, -60 - 170 * share);
            snores[i].Alpha = MathF.Sin(share * MathF.PI);
        }
    }

    private sealed class Breath(SleepingCat cat) : Behaviour
    {
        protected override void Update() => cat.Breathe();
    }
}
