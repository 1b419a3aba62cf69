namespace LadleLane.Game;

/// <summary>Where the balls come from, and how the finger drops them.</summary>
public sealed partial class RiceBallMinigameController
{
    public List<ObjectTemplate> listGoOnigiri = [];
    public ObjectTemplate mergeFx = null!;
    public PhysicsPlane box = null!;
    public SceneObject trOnigiriGenPoint = null!, leftLimit = null!, rightLimit = null!;

    private readonly List<RiceBallMinigame_Onigiri> _listOnigiri = [];
    private int _nextIdx;
    private bool _canDrop;

    /// <summary>Those in the box and the hanging one, oldest first.</summary>
    public IReadOnlyList<RiceBallMinigame_Onigiri> Balls => _listOnigiri;

    public RiceBallMinigame_Onigiri? Hanging { get; private set; }

    /// <summary>Where the player holds the next ball.</summary>
    public Func<Vector2?>? Finger { get; set; }

    public bool CanDrop => _canDrop && !endLine.IsFull;

    public bool IsAtRest => _listOnigiri.TrueForAll(ball => ball == Hanging || ball.IsAtRest);

    /// <summary>How many balls this play has made, by merges too.</summary>
    public int CreateIdx { get; private set; }

    private int HighLevel => _listOnigiri.Select(ball => ball.Level).DefaultIfEmpty().Max();

    public int GetRandomOnigiriIndex()
    {
        var rows = TableDataManager.dicOnigiriProb.Values;
        var row = rows.FirstOrDefault(row => row.Range > CreateIdx) ?? rows.Last();
        return RiceBallMinigameUtil.LevelOf(row.Probability ?? [], Chance.Range(0, row.ProbabilitySum + 1));
    }

    /// <summary>No merge makes the smallest ball, so 0 asks for the next one to drop, and another is drawn to follow it.</summary>
    public ObjectTemplate GetOnigiri(int idx)
    {
        if (idx != 0) return listGoOnigiri[idx];
        var next = listGoOnigiri[_nextIdx];
        _nextIdx = GetRandomOnigiriIndex();
        RefreshNextOnigiri();
        return next;
    }

    public void OnigiriPreparation()
    {
        Hanging = Make(GetOnigiri(0), trOnigiriGenPoint.LocalPosition);
        server.Hold(Hanging);
    }

    /// <summary>The result of a merge. One that comes when the play is over still counts, and stays where it is like the others.</summary>
    public RiceBallMinigame_Onigiri CreateOnigiri(int level, Vector3 position)
    {
        var ball = Make(listGoOnigiri[level], position);
        if (_playing) ball.Drop(isDroppedByPlayer: false);
        else ball.EndSetting();
        if (IsPaid) ResultSequence();
        Pool.Spawn(mergeFx, box.Object, ball.Object.Position).Get<RiceBallMinigame_MergeFX>()!.StartFx(level * 0.3f + 1);
        server.Cheer(level);
        RefreshHighLevel();
        return ball;
    }

    public void AddToOnigiriList(RiceBallMinigame_Onigiri ball)
    {
        if (!_listOnigiri.Contains(ball)) _listOnigiri.Add(ball);
    }

    public void RemoveFromList(RiceBallMinigame_Onigiri ball)
    {
        _listOnigiri.Remove(ball);
        ball.ResetSize();
        Pool.Despawn(ball.Object);
    }

    public void RefreshHighLevel() => hud.SetHighLevelInfo(HighLevel, RiceBallMinigame_Onigiri.PhotoOf(HighLevel));

    public void RefreshNextOnigiri() => hud.SetNextOnigiriIcon(RiceBallMinigame_Onigiri.PhotoOf(_nextIdx));

    /// <summary>The place under the finger at the height of the drop point, in the box's own space.</summary>
    public Vector3 GetWorldPoint(Vector2 finger) =>
        trOnigiriGenPoint.LocalPosition with { X = box.Object.ToLocal(camera.ScreenToWorld(finger)).X };

    public Vector3 GetClampedPos(Vector3 position, float leftMax, float rightMax) =>
        position with { X = Math.Clamp(position.X, leftLimit.LocalPosition.X - leftMax, rightLimit.LocalPosition.X - rightMax) };

    public void Aim(Vector2 finger)
    {
        if (_canDrop && Hanging is { } ball) ball.Object.LocalPosition = GetClampedPos(GetWorldPoint(finger), ball.leftMax, ball.rightMax);
    }

    public void Release(Vector2 finger)
    {
        if (!_canDrop || Hanging is not { } ball) return;
        Aim(finger);
        if (endLine.IsFull) Refuse(ball);
        else LetGo(ball);
    }

    protected override void Update()
    {
        if (Finger?.Invoke() is { } finger) Aim(finger);
    }

    private void LetGo(RiceBallMinigame_Onigiri ball)
    {
        ball.Drop(isDroppedByPlayer: true);
        Hanging = null;
        server.LetGo();
    }

    /// <summary>The ball shakes its head, and so does whoever lies on the line: that is what it waits for.</summary>
    private void Refuse(RiceBallMinigame_Onigiri ball)
    {
        ball.ShakeHead();
        foreach (var other in endLine.OnIt) other.ShakeHead();
        ScreenSound.Refusal();
    }

    private RiceBallMinigame_Onigiri Make(ObjectTemplate kind, Vector3 position)
    {
        var ball = Pool.Spawn(kind, box.Object).Get<RiceBallMinigame_Onigiri>()!;
        ball.Object.LocalPosition = position;
        ball.Init(this, CreateIdx++);
        return ball;
    }

    private void ClearBoard()
    {
        while (_listOnigiri.Count > 0) RemoveFromList(_listOnigiri[^1]);
        Hanging = null;
        _nextIdx = CreateIdx = 0;
        server.Hold(null);
        RefreshNextOnigiri();
    }
}
