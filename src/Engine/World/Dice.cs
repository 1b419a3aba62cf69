namespace LadleLane.Engine;

/// <summary>Chance for the look of things: however often it is asked, the game's own sequence stays as it is.</summary>
internal struct Dice(uint seed)
{
    private uint state = seed * 2654435761 + 1;

    public float Roll(float min, float max)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return min + (max - min) * (state >> 8) / (1 << 24);
    }
}
