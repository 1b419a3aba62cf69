namespace LadleLane.Engine;

/// <summary>One flat picture on its way, always turned to the camera.</summary>
public struct Particle
{
    public Vector3 Place, Speed;
    public float Age, Life, Size, Turn, Spin, Phase;
    public int Colour;

    public readonly float Share => Age / Life;
}
