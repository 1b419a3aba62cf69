namespace LadleLane.Game;

/// <summary>What was caught leaps out of the water in a fan, over the cat, and head first into its bucket.</summary>
public sealed partial class FishingController
{
    private const float LeapTime = 1, SoonAfter = 0.3f, LeapHeight = 10, LeapSpread = 6, LastDrop = 6;

    /// <summary>In the bucket half a fish looks out, of whatever size it was.</summary>
    private const float TailSize = 0.42f, BucketWidth = 0.5f;

    public SceneObject fxBoomTransform = null!, bucket = null!;
    public Particles fxWaterTornado = null!, fxBucket = null!;

    private void Leap(Fish fish, int place)
    {
        var share = (place + 0.5f) / catchFishes.Count - 0.5f;
        var home = fxBoomTransform.ToLocal(bucket.Position) + new Vector3(share * BucketWidth, 0, -share * BucketWidth - 0.15f);
        var up = new Vector3(share * LeapSpread, LeapHeight, 0);
        var over = home with { Y = home.Y + LastDrop };
        fish.Object.PutInto(fxBoomTransform);
        fish.Object.LocalScale = new Vector3(0.01f);
        fish.look.LocalRotation = Angles.ToRotation(new Vector3(0, 180, 0));
        Tween.Run(fish.Object, LeapTime, Fly).Ease(Ease.Linear).Unscaled().Delay(SoonAfter * (share + 0.5f)).Done(Plop);

        void Fly(float way)
        {
            fish.Object.LocalPosition = OnCurve(up, over, home, way) with { Z = float.Lerp(place, home.Z, MathF.Pow(way, 8)) };
            fish.Object.LocalRotation = Turning.By(180 * way - 90 + share * 40 * way);
            fish.Object.LocalScale = new Vector3(float.Lerp(Math.Min(1, way * 8), TailSize / fish.Size.X, MathF.Pow(way, 4)));
        }
    }

    private void Plop()
    {
        fxBucket.Play();
        SoundController.PlaySfx("Fountain_Plop", true);
    }

    /// <summary>From the origin towards the first point, and past the second to the end.</summary>
    private static Vector3 OnCurve(Vector3 first, Vector3 second, Vector3 end, float way)
    {
        var rest = 1 - way;
        return 3 * rest * rest * way * first + 3 * rest * way * way * second + way * way * way * end;
    }
}
