namespace LadleLane.Game;

/// <summary>Words that float over their object.</summary>
public sealed class WorldText : Behaviour
{
    public string Text { get; set; } = "";
}

/// <summary>A small picture that floats over its object.</summary>
public sealed class WorldPicture : Behaviour
{
    /// <summary>The address of what it shows.</summary>
    public string Picture { get; set; } = "";
}

/// <summary>A ring that floats over its object, drawn from one angle to the other, in radians.</summary>
public sealed class WorldRing : Behaviour
{
    public float StartAngle { get; set; }

    public float EndAngle { get; set; }
}

/// <summary>Lets its object spring up.</summary>
public sealed class PopUp : Behaviour
{
    private const float Time = 0.3f;

    public void Play()
    {
        Object.LocalScale = Vector3.One * 0.3f;
        Object.TweenScale(Vector3.One, Time).Ease(Ease.OutBack);
    }

    protected override void OnEnabled() => Play();
}
