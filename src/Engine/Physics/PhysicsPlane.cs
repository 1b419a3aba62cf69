using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using PlaneVector = nkast.Aether.Physics2D.Common.Vector2;

namespace LadleLane.Engine;

/// <summary>
/// Lets the <see cref="PolygonBody"/>s among its children fall and collide in its own x and y.
/// It runs in fixed steps of game time, so the frame rate changes nothing and a paused game stands still.
/// </summary>
public sealed class PhysicsPlane : Behaviour
{
    private const float Step = 1f / 120;

    private readonly List<(PolygonBody One, PolygonBody Other)> touches = [];
    private float owed;

    public PhysicsPlane()
    {
        Settings.MaxPolygonVertices = PolygonBody.MostCorners;
        World.ContactManager.BeginContact += NoteTouch;
    }

    /// <summary>Downwards, in units a second squared.</summary>
    public float Gravity { get => -World.Gravity.Y; set => World.Gravity = new PlaneVector(0, -value); }

    public int BodyCount => World.BodyList.Count;

    internal World World { get; } = new();

    /// <summary>Fills the list with every body that the line enters.</summary>
    public void Raycast(Vector2 from, Vector2 to, List<PolygonBody> hits)
    {
        const float goOn = 1;
        hits.Clear();
        World.RayCast((fixture, _, _, _) =>
        {
            hits.Add(Owner(fixture));
            return goOn;
        }, new PlaneVector(from.X, from.Y), new PlaneVector(to.X, to.Y));
    }

    protected override void Update()
    {
        for (owed += Object.Delta; owed >= Step; owed -= Step)
        {
            World.Step(Step);
            foreach (var body in World.BodyList) ((PolygonBody)body.Tag).Follow();
            TellTouches();
        }
    }

    private static PolygonBody Owner(Fixture fixture) => (PolygonBody)fixture.Body.Tag;

    private bool NoteTouch(Contact contact)
    {
        touches.Add((Owner(contact.FixtureA), Owner(contact.FixtureB)));
        return true;
    }

    /// <summary>After the step, because no body may come or go during one.</summary>
    private void TellTouches()
    {
        foreach (var (one, other) in touches)
        {
            one.Touch(other);
            other.Touch(one);
        }
        touches.Clear();
    }
}
