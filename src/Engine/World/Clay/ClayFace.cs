namespace LadleLane.Engine;

/// <summary>One triangle of a clay surface, all of one colour slot.</summary>
internal readonly record struct ClayFace(int A, int B, int C, byte Slot)
{
    public int this[int corner] => corner == 0 ? A : corner == 1 ? B : C;
}
