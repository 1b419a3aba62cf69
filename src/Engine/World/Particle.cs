namespace LadleLane.Engine;

/// <summary>One of the little pictures of an effect, always turned to the camera. <see cref="Particles"/> moves it.</summary>
public struct Particle
{
    public Vector3 Place, Speed;
    public float Age, Life, Size, Turn, Spin, Phase;
    public int Colour;

    public readonly float Share => Age / Life;
}
