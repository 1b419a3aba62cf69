using System.Runtime.InteropServices;

namespace LadleLane.Engine;

/// <summary>A small effect at its object: steam, coins, hearts. Nothing moves in a run that nobody watches.</summary>
public sealed class Particles : Behaviour
{
    /// <summary>However many there are, the next one flies where there is room.</summary>
    private const float GoldenAngle = 2.4f;

    private static uint started;

    private readonly List<Particle> alive = [];
    private StageContents? stage;
    private ParticleEffect? effect;
    private Dice dice;
    private float time, owed;
    private bool giving;

    public ParticleEffect? Effect
    {
        get => effect;
        set
        {
            effect = value;
            if (IsRunning && PlayOnEnabled) Play();
        }
    }

    /// <summary>Starts whenever its object is switched on.</summary>
    public bool PlayOnEnabled { get; set; } = true;

    /// <summary>Goes on while the game stands still: for screens.</summary>
    public bool Unscaled { get; set; }

    /// <summary>For an effect that comes with things of very different sizes.</summary>
    public float Scale { get; set; } = 1;

    public int Count => alive.Count;

    public ReadOnlySpan<Particle> Flying => CollectionsMarshal.AsSpan(alive);

    public void Play()
    {
        time = 0;
        owed = effect?.Burst ?? 0;
        giving = effect is not null;
        dice = new Dice(++started);
    }

    protected override void OnEnabled()
    {
        (stage = Stage.Of(Object)).Particles.Add(this);
        if (PlayOnEnabled) Play();
    }

    protected override void OnDisabled()
    {
        stage!.Particles.Remove(this);
        giving = false;
        alive.Clear();
    }

    protected override void Update()
    {
        if (effect is null || !Stage.IsSeen) return;
        var step = Unscaled ? Clocks.UnscaledDelta : Object.Delta;
        Move(effect, step);
        if (!giving) return;
        time += step;
        owed += effect.Rate * step;
        for (; owed >= 1; owed--) alive.Add(New(effect));
        if (effect.Seconds > 0 && time >= effect.Seconds || effect.Rate <= 0) giving = false;
    }

    internal static void Reset() => started = 0;

    private void Move(ParticleEffect how, float step)
    {
        for (var i = alive.Count - 1; i >= 0; i--)
        {
            var one = alive[i];
            one.Age += step;
            one.Speed = one.Speed * MathF.Max(0, 1 - how.Drag * step) - new Vector3(0, how.Gravity * step, 0);
            one.Place += one.Speed * step;
            one.Turn += one.Spin * step;
            if (one.Age < one.Life) alive[i] = one;
            else alive.RemoveAt(i);
        }
    }

    private Particle New(ParticleEffect how)
    {
        var (start, direction) = how.Upright ? FromRing(how.Radius) : FromDisc(how.Radius, how.Spread);
        return new Particle
        {
            Place = Object.Position + start * Scale,
            Speed = direction * dice.Roll(how.Speed[0], how.Speed[1]) * Scale,
            Life = dice.Roll(how.Life[0], how.Life[1]),
            Size = dice.Roll(how.Size[0], how.Size[1]) * Scale,
            Turn = how.Spin == 0 ? 0 : dice.Roll(0, MathF.Tau),
            Spin = dice.Roll(-how.Spin, how.Spin) * MathF.PI / 180,
            Phase = dice.Roll(0, MathF.Tau),
            Colour = (int)dice.Roll(0, how.Colours.Length - 0.01f),
        };
    }

    private (Vector3 Start, Vector3 Direction) FromDisc(float radius, float spread)
    {
        var around = dice.Roll(0, MathF.Tau);
        var tilt = dice.Roll(0, spread) * MathF.PI / 180;
        var outward = new Vector3(MathF.Cos(around), 0, MathF.Sin(around));
        return (outward * (radius * MathF.Sqrt(dice.Roll(0, 1))), outward * MathF.Sin(tilt) + Vector3.UnitY * MathF.Cos(tilt));
    }

    private (Vector3 Start, Vector3 Direction) FromRing(float radius)
    {
        var outward = new Vector3(MathF.Cos(GoldenAngle * Count), MathF.Sin(GoldenAngle * Count), 0);
        return (outward * radius, outward);
    }
}
