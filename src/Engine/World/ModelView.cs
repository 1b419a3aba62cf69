namespace LadleLane.Engine;

/// <summary>Shows a model at its object. The model's bones are scene objects, so that things can hang on them.</summary>
public sealed class ModelView : Behaviour
{
    private StageContents? stage;
    private Model? model;
    private Material? material;

    /// <summary>One object for each bone of the model.</summary>
    private SceneObject[] bones = [];

    /// <summary>It showed the fine form of its model when it was put away.</summary>
    private bool wasFine;

    public Model? Model
    {
        get => model;
        set
        {
            model = value;
            wasFine = false;
            bones = [];
            Changes++;
            if (Object is not null) FindBones();
        }
    }

    public Material? Material
    {
        get => material;
        set
        {
            material = value;
            Changes++;
        }
    }

    /// <summary>Ground and other flat things go without the line around them.</summary>
    public bool Outlined { get; set; } = true;

    /// <summary>How much of the usual line it wears, from 0 to 1.</summary>
    public float OutlineWidth
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Changes++;
        }
    } = 1;

    /// <summary>How much the line's width wavers from edge to edge, from 0 to 1.</summary>
    public float NoisyOutlineIntensity
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Changes++;
        }
    }

    /// <summary>Flat things have none, and speech bubbles and other signs in the air go without.</summary>
    public bool CastsShadow { get => field && Outlined; set; } = true;

    /// <summary>Counts up whenever its look changes; moving doesn't count.</summary>
    public int Changes { get; private set; }

    /// <summary>Grows with every move of one of its bones.</summary>
    public int BoneMoves
    {
        get
        {
            var moves = 0;
            foreach (var bone in bones) moves += bone.Moves;
            return moves;
        }
    }

    /// <summary>What the renderer remembers about it.</summary>
    public object? Drawing { get; set; }

    /// <summary>For what is seen from close by: its finest model, for as long as it is active.</summary>
    public void Refine()
    {
        if (model?.Large is { } large) Model = large;
    }

    protected override void Awake() => FindBones();

    protected override void OnEnabled()
    {
        (stage = Stage.Of(Object)).Models.Add(this);
        if (wasFine) Refine();
    }

    protected override void OnDisabled()
    {
        stage!.Models.Remove(this);
        Coarsen();
    }

    /// <summary>Where a vertex at rest goes to when the given bone carries it.</summary>
    public Matrix4x4 BoneMatrix(int bone) => Matrix4x4.CreateTranslation(-model!.Bones[bone].At) * bones[bone].World;

    /// <summary>How far a bone has moved from its place at rest.</summary>
    public Vector3 BoneShift(int bone) => bones[bone].LocalPosition - RestOf(model!.Bones[bone]);

    /// <summary>Closed screens are kept, but they needn't keep fine models in memory. The bones are the same.</summary>
    private void Coarsen()
    {
        if (model?.Usual is not { } usual) return;
        model = usual;
        wasFine = true;
        Drawing = null;
        Changes++;
    }

    /// <summary>Several models can share bones (a cat's ears and its body): those below the same animator.</summary>
    private void FindBones()
    {
        if (model is null || bones.Length == model.Bones.Length) return;
        var skeleton = Object.GetAbove<Animator>()?.Object ?? Object;
        bones = new SceneObject[model.Bones.Length];
        for (var i = 0; i < bones.Length; i++)
            bones[i] = skeleton.FindBelow(model.Bones[i].Name) ?? NewBone(model.Bones[i]);
    }

    private SceneObject NewBone(Bone bone)
    {
        var above = bone.Parent < 0 ? Object : bones[bone.Parent];
        return above.Add(new SceneObject(bone.Name) { LocalPosition = RestOf(bone) });
    }

    private Vector3 RestOf(Bone bone) => bone.Parent < 0 ? bone.At : bone.At - model!.Bones[bone.Parent].At;
}
