namespace LadleLane.Engine;

/// <summary>The sum of squared distances to a number of planes, kept in ten numbers.</summary>
internal struct Quadric
{
    private double xx, xy, xz, xd, yy, yz, yd, zz, zd, dd;

    public void Add(Vector3 normal, Vector3 through, double weight)
    {
        double x = normal.X, y = normal.Y, z = normal.Z, d = -Vector3.Dot(normal, through);
        xx += weight * x * x;
        xy += weight * x * y;
        xz += weight * x * z;
        xd += weight * x * d;
        yy += weight * y * y;
        yz += weight * y * z;
        yd += weight * y * d;
        zz += weight * z * z;
        zd += weight * z * d;
        dd += weight * d * d;
    }

    public readonly double At(Vector3 p) => Math.Max(0,
        xx * p.X * p.X + yy * p.Y * p.Y + zz * p.Z * p.Z + dd
        + 2 * (xy * p.X * p.Y + xz * p.X * p.Z + yz * p.Y * p.Z + xd * p.X + yd * p.Y + zd * p.Z));

    public static Quadric operator +(Quadric a, Quadric b) => new()
    {
        xx = a.xx + b.xx,
        xy = a.xy + b.xy,
        xz = a.xz + b.xz,
        xd = a.xd + b.xd,
        yy = a.yy + b.yy,
        yz = a.yz + b.yz,
        yd = a.yd + b.yd,
        zz = a.zz + b.zz,
        zd = a.zd + b.zd,
        dd = a.dd + b.dd,
    };
}
