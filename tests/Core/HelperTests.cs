using System.Collections;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace LadleLane.Tests;

/// <summary>The small helpers, one case a line: what is asked, and what must come out.</summary>
public class HelperTests
{
    private enum Paw { Left, Right, Both, None = -1 }

    private enum Twin : byte { One = 1, Same = 1, Two }

    private readonly List<string> faults = [];

    private void Is<T>(T expected, T found, [CallerArgumentExpression(nameof(found))] string what = "")
    {
        if (!Equals(expected, found)) faults.Add($"{what} is {found}, not {expected}");
    }

    private void Are<T>(IEnumerable<T> expected, IEnumerable<T>? found, [CallerArgumentExpression(nameof(found))] string what = "") =>
        Is(Write(expected), Write(found), what);

    private static string Write<T>(IEnumerable<T>? list) => list is null ? "nothing" : string.Join(", ", list);

    private void Done() => Assert.True(faults.Count == 0, string.Join('\n', faults));

    [Fact]
    public void Sequences()
    {
        TestGame.Start();
        var cats = new[] { ("a", 1), ("b", 2), ("c", 1) };
        List<int> numbers = [1, 2, 3, 4];
        Is("c", cats.FindEx(cat => cat.Item2 == 1).Item1);
        Is(0, cats.IndexOfEx(cat => cat.Item2 == 1));
        Is(-1, cats.IndexOfEx(cat => cat.Item2 == 9));
        Is(false, ((List<int>?)null).IsEmptyEx());
        Is(true, new List<int>().IsEmptyEx());
        Is(3, numbers.SumToEx(1));
        Is(10, numbers.SumToEx(10));
        Is(10, numbers.SumToEx(-1));
        Is(10, numbers.SumToEx(int.MaxValue));
        Is(int.MinValue, new[] { int.MaxValue, 1 }.SumToEx(-1));
        Is(null, new List<int>().SkipEx(1));
        Are([], numbers.SkipEx(5));
        Are(numbers, numbers.SkipEx(-1));
        Are([3, 1, 2, 4], numbers.MoveFirstEx(number => number % 2 == 1));
        Are([7, 8, 7], new List<int> { 8, 7, 7 }.MoveFirstEx(number => number == 7));
        Are([1, 2, 3, 4, 1], numbers.MergeEx([1]));
        Is(5, new Dictionary<string, int>().AddIntEx("fish", 5));
        Is("1, 2, 3, 4", numbers.ToStringFlattenEx());
        Is("1-2+3+4", numbers.ToStringFlattenEx("-", "+"));
        Is("1/2/3/4", numbers.ToStringFlattenEx("/", true));
        Are([2, 4], numbers.SplitTwoListEx(number => number % 2 == 0).Fitting);
        Are([1, 3], numbers.SplitEx(number => number % 2)[1]);
        Is(false, numbers.TryAddEx(4));
        Are([1, 2], new Dictionary<int, int>().AddEx(numbers, number => KeyValuePair.Create(number % 2, number)).ValueToListEx());
        Are([3, 4], numbers.FindAllEx(number => number > 2));
        var queue = new Queue<int>();
        queue.AddRangeEx(null);
        queue.AddRangeEx(numbers);
        numbers.ForeachEx((index, number) => queue.Enqueue(index * number));
        Are([1, 2, 3, 4, 0, 2, 6, 12], queue);
        Is(0, new List<int>().PickRandomEx());
        Are([4, 3, 2, 1], new[] { 4, 3, 2, 1 }.ShuffleEx(0));
        Are(numbers, numbers.ToList().ShuffleWithSeedEx(7).Order());
        Are(numbers.ToList().ShuffleWithSeedEx(7), numbers.ToList().ShuffleWithSeedEx(7));
        Is(6, Enumerable.Range(0, 200).Select(_ => Write(new List<int> { 1, 2, 3 }.ShuffleEx())).Distinct().Count());
        var (dead, live) = (new SceneObject("dead"), new SceneObject("live"));
        dead.Destroy();
        Are([live], new List<SceneObject> { dead, dead, live }.RemoveMissingReferenceEx(thing => thing.Name));
        Done();
    }

    [Fact]
    public void Maps_and_enums()
    {
        var map = new Dictionary<string, float>();
        Is(true, map.TryAddExFloat("speed", 2.5f));
        Is(false, map.TryAddExFloat("speed", 1.5f));
        Is(4f, map["speed"]);
        Is(0f, map.GetOrDefault("none"));
        var counts = new Dictionary<string, int> { ["fish"] = int.MaxValue };
        Is((false, int.MinValue), (counts.TryAddExInt("fish", 1), counts["fish"]));
        Is(false, map.ReplaceValue("none", 1, addIfKeyNotExist: true));
        Is(false, map.ReplaceKey("speed", "none"));
        Is(true, map.ReplaceKey("speed", "pace"));
        Are(["none", "pace"], map.Keys.Order());
        Are([Paw.Left, Paw.Right, Paw.Both, Paw.None], EnumExtension.GetEnumValues<Paw>());
        Is(Paw.None, Paw.Both.GetNext(false));
        Is(Paw.Left, Paw.None.GetNext(true));
        Is(Paw.None, Paw.None.GetNext(false));
        Is(Paw.None, Paw.Left.GetPrev(true));
        Is(Paw.Left, ((Paw)99).GetNext(true));
        Is(3, Twin.One.GetCount());
        Is("DEV_", BuildType.DEV.GetString(0));
        Is((false, "Left"), (Paw.Left.TryGetString(out var name), name));
        Is("99", MyEnumUtil<Paw>.ToString((Paw)99));
        var drawer = new EnumDictionary<Twin, string> { [Twin.One] = "sock", [(Twin)99] = "shoe" };
        Is("sock", drawer[Twin.Same]);
        Are([Twin.One, (Twin)99], drawer.Keys);
        Is((2, true), (drawer.Keys.Count, drawer.Keys.Contains(Twin.Same)));
        Are([1, 99], drawer.Raw.Keys);
        Assert.Throws<ArgumentException>(() => drawer.Add(Twin.Same, "glove"));
        var paws = new EnumHashSet<Paw>([Paw.None, Paw.Left, Paw.Left]);
        Is((2, true, false), (paws.Count, paws.Contains(Paw.None), paws.Add(Paw.Left)));
        Is((true, true, false), (paws.SetEquals(paws), paws.Overlaps([Paw.Left]), paws.IsProperSubsetOf(paws)));
        paws.ExceptWith(paws);
        Is(0, paws.Count);
        var chat = new FixedSizedQueue<int>(3);
        for (var i = 1; i <= 5; i++) chat.Enqueue(i);
        Are([3, 4, 5], chat);
        var made = 0;
        var pool = new SceneObjectPool<int>(3, () => ++made);
        Are([1, 2, 3, 4], new[] { pool.Get(), pool.Get(), pool.Get(), pool.Get() });
        Done();
    }

    [Fact]
    public void Enum_maps_and_sets_serve_as_ordinary_collections()
    {
        var drawer = new EnumDictionary<Paw, string> { [Paw.None] = "sock", [Paw.Both] = "mitten" };
        var keys = drawer.Keys;
        drawer.Add(KeyValuePair.Create(Paw.Left, "shoe"));
        Is(false, drawer.Remove(KeyValuePair.Create(Paw.Both, "sock")));
        Is(true, drawer.Remove(KeyValuePair.Create(Paw.Both, "mitten")));
        Are([Paw.None, Paw.Left], keys.ToList());
        Are([new(Paw.None, "sock"), new(Paw.Left, "shoe")], drawer.ToList());
        Assert.Throws<NotSupportedException>(((ICollection<Paw>)keys).Clear);

        IDictionary untyped = drawer;
        untyped[Paw.Right] = "glove";
        Is("glove", drawer[Paw.Right]);
        Is(null, untyped[Paw.Both]);
        Assert.Throws<InvalidCastException>(() => untyped.Remove("Left"));
        Assert.Throws<ArgumentException>(() => untyped.Add(Paw.Both, 7));
        var walk = untyped.GetEnumerator();
        while (walk.MoveNext()) Is(untyped[walk.Key], walk.Value);
        walk.Reset();
        Is(new DictionaryEntry(Paw.None, "sock"), walk.MoveNext() ? walk.Entry : default);

        var paws = new EnumHashSet<Paw>([Paw.None, Paw.Both]);
        var some = new Paw[3];
        paws.CopyTo(some, 1, 1);
        Are([Paw.Left, Paw.None, Paw.Left], some);
        paws.SymmetricExceptWith([Paw.Both, Paw.Right]);
        Are([Paw.None, Paw.Right], paws.ToList().Order());
        Done();
    }

    [Fact]
    public void Numbers_and_texts()
    {
        foreach (var (value, grade) in new[] { (5f, 0), (10, 0), (15, 1), (30, 2), (31, 3) })
            Is(grade, value.GetGradeFrom(10, 20, 30));
        Is(1, 10f.GetGradeFrom(10));
        Is(1.23, 1.239.CutDecimalPosition(2));
        Is(-1.24, (-1.231).CutDecimalPosition(2));
        Is(0.29f, 0.29f.CutDecimalPosition(2));
        Is(1.24, 1.231.CeilPosition(2));
        Is(1.23, 1.2301.CeilPosition(2));
        Is(25f, 4f.Remap(1, 3, 10, 20));
        Is(1.5f, 4.0.InverseLerp(1, 3));
        Is(7f, 9f.CutWithMinMax(new Vector2(3, 7)));
        Is(2, 25f.GetGradeFrom(sort: true, 30, 10, 20));
        Is(0f, 0.5f.CutRange(0.5f));
        Is(-0.6f, (-0.6f).CutRange(0.5f));
        Is(0f, new Vector2(3, 3).InverseLerpFromXY(3));
        Is(7f, new Vector2(3, 7).LerpFromXY(2));
        Is((0.75f, 0.5625f), (Ease.InQuad.FlipValue()(0.5f), Ease.InQuad.FlipTime()(0.25f)));
        Is("cdef", "abcdef".CutRange(2, 10));
        Is("cdef", "abcdef".CutRange(2, int.MaxValue));
        Is(1e40, 0.5f.Lerp(0, 2e40));
        Is(5, "고양 ".ByteLength());
        Is("<color=red>a</color>", "a".Color().Red);
        Is("<color=#FF000080>a</color>", "a".Color(new SKColor(255, 0, 0, 128)));
        Is("a5", new FastStringBuilder(null) + "a" + 5);
        Is(true, new FastStringBuilder("ab").Equals("ab"));
        Is(false, new FastStringBuilder("1").Equals(1));
        foreach (var (version, newer) in new[]
        {
            ("1.2.4", true), ("1.3", true), ("2", true), ("1.2.3", false), ("1.2.3.9", false), ("1.2", false), ("1.1.9", false),
            ("1.x.9", false), ("", false),
        })
            Is(newer, VersionUtil.IsNewer(version, "1.2.3"));
        Is(false, VersionUtil.IsNewer("1.2.1", "1.2"));
        Is(50, StringUtil.GetRandomStr(50).Count(char.IsAsciiLetterOrDigit));
        Is("", StringUtil.GetRandomStr(-1));
        Is(("007", "7.0"), (7.ToLookUpFormatString("000"), 7.ToLookUpFormatString("0.0")));
        Is("[a|b]", TextUtil.MkString(["a", "b"], "[", "|", "]"));
        Is((true, false), (TextUtil.IsContainsKor("a 고 b"), TextUtil.IsContainsKor("猫")));
        Done();
    }

    [Fact]
    public void Vectors()
    {
        var way = new Vector3(1, 2, 3);
        Are([new(0, 2, 3), new(1, 0, 3), new(1, 2, 0)], [way.DumpX(), way.DumpY(), way.DumpZ()]);
        Are([new(0, 0, 3), new(0, 2, 0), new(1, 0, 0)], [way.DumpXY(), way.DumpXZ(), way.DumpYZ()]);
        Are([new(-1, 2, 3), new(1, -2, 3), new(1, 2, -3), new(-1, 2, -3)], [way.FlipX(), way.FlipY(), way.FlipZ(), way.FlipXZ()]);
        Is(new Vector3(7, 8, 9), way.SetX(7).SetY(8).SetZ(9));
        Is(Vector3.Zero, new Vector3(0.000001f, 5, 0).DumpYAndNormalize());
        Is(true, way.RandomXYZ(5, 6) is { X: >= 5 and <= 6, Y: >= 5 and <= 6, Z: >= 5 and <= 6 });
        Done();
    }

    [Fact]
    public void Widgets()
    {
        TestGame.Start();
        var screen = Scenes.Open(new Canvas("Screen")).Add(new Widget { Size = new Vector2(400, 200) });
        var panel = screen.Add(new Picture { Size = new Vector2(40, 20) });
        panel.SetWidthWhileKeepRatio(60);
        Is(new Vector2(60, 30), panel.Size);
        foreach (var (size, seen) in new[]
        {
            (new Vector2(200, 100), SKRect.Create(0.25f, 0, 0.5f, 1)), (new Vector2(100, 200), SKRect.Create(0, 0.25f, 1, 0.5f)),
        })
        {
            var photo = screen.Add(new Picture { Size = new Vector2(50), Sprite = new Sprite("photo", size, false, (_, _) => { }) });
            var frame = photo.AddBehaviour<CameraController>();
            frame.m_image = photo;
            frame.CalculateImageAspectRatio();
            frame.CalculateTextureAspectRatio();
            frame.m_adjustOnStart = false;
            TestGame.Run(0.1);
            Is((seen, new Vector2(100)), (frame.Shown, photo.Sprite!.Size));
        }
        var speed = screen.Add(new Label());
        speed.AddBehaviour<FPSDisplay>();
        TestGame.Run(1, frame: 0.02);
        Is("50.00 FPS (20.0 ms)", speed.Text);
        var steps = screen.AddBehaviour<UISliderStep>();
        steps.slider = screen.Add(new Slider());
        foreach (var amount in new[] { 0.23f, 0.3f })
        {
            steps.slider.Amount = amount;
            steps.UpdateStep();
            Is(0.3f, steps.slider.Amount);
        }
        panel.ResetAnchor();
        panel.SetLeft(30);
        panel.SetTop(10);
        panel.SetRight(50);
        panel.SetBottom(20);
        Is((new Vector2(320, 170), new Vector2(-10, -5)), (panel.ActualSize, panel.Offset));
        var ended = new List<string>();
        TweenManager.DoSequence(
            () => ended.Add("all"),
            () => TweenManager.DoLocalMoveX(panel, 9, 1, Ease.Linear, () => ended.Add("x")),
            () => TweenManager.DoFade(panel, 0, 1, Ease.Linear, false, () => ended.Add("begun"), () => ended.Add("fade"))).Forget();
        TestGame.Run(1.5, frame: 0.1);
        Is((9f, true), (panel.LocalPosition.X, panel.Alpha is > 0 and < 1));
        TestGame.Run(1, frame: 0.1);
        Are(["x", "begun", "fade", "all"], ended);
        Is(1f, panel.Alpha);
        Done();
    }

    [Fact]
    public void Scene_objects()
    {
        TestGame.Start();
        var tree = Scenes.Open(new SceneObject("Root"));
        var button = tree.Add(new SceneObject("Panel")).Add(new SceneObject("Button"));
        var cell = tree.Add(new SceneObject("Cell1"));
        cell.Add(new SceneObject("Cell1a"));
        Is(button, ComponentConnectorSearchUtility.Search(tree, "button"));
        Is(button, ComponentConnectorSearchUtility.SearchWithParentName(tree, "Button", "panel"));
        Is(null, ComponentConnectorSearchUtility.SearchWithParentName(tree, "button", "panel"));
        Are([cell], ComponentConnectorSearchUtility.SearchAllStartsWith(tree, "Cell"));
        tree.SetLayerRecursively("Obj");
        Is("Obj", button.Layer);
        Is((true, false), (button.ContainsInLayerMask("UI", "Obj"), button.ContainsInLayerMask("UI")));
        Is(Vector3.Zero, cell.GetDirectionTo(button));
        var giant = tree.Add(new SceneObject("Giant") { Position = Vector3.UnitX, LocalScale = new Vector3(3) });
        var dwarf = tree.Add(new SceneObject("Dwarf"));
        dwarf.SetTransform(giant, ignoreScale: true);
        Is((Vector3.UnitX, Vector3.One), (dwarf.Position, dwarf.LocalScale));
        TransformUtil.SetLocalPos(cell, button, Vector3.UnitY, Quaternion.Identity);
        Is((button, Vector3.UnitY), (cell.Parent, cell.LocalPosition));
        cell.TweenMove(new Vector3(0, 1, 4), speed: 2).Ease(Ease.Linear);
        TestGame.Run(1, frame: 0.1);
        Is(2f, MathF.Round(cell.Position.Z, 3));
        var box = (BoxCollider)cell.AddOrGetComponent(typeof(BoxCollider));
        Is<Behaviour>(box, cell.AddOrGetComponent(typeof(BoxCollider)));
        Is((true, false), (box.IsPointInside(new Vector3(0, 1, 2.4f)), box.IsPointInside(new Vector3(0, 1, 2.6f))));
        var tokens = button.CTSContainer();
        var (whenOff, whenGone, both) =
            (tokens.GetCT(), tokens.GetCT(CTSContainer.CancelFlags.OnDestory), tokens.GetCT(CTSContainer.CancelFlags.All));
        Is(false, tokens.Stop(group: "none"));
        button.SetActive(false);
        Is((true, false, true), (whenOff.IsCancellationRequested, whenGone.IsCancellationRequested, both.IsCancellationRequested));
        button.Destroy();
        Is((true, true), (whenGone.IsCancellationRequested, button.IsNull()));
        Clocks.Stop();
        var (paused, unscaled) = (WaitFor.Sec_0_25, MyTaskExtension.DelayRun(TimeSpan.FromSeconds(1), null));
        TestGame.Run(1.2, frame: 0.1);
        Is((false, true), (paused.IsCompleted, unscaled.IsCompleted));
        Assert.IsType<ArgumentOutOfRangeException>(SceneUtil.SwitchScene((Scene)9).Exception?.InnerException);
        Done();
    }

    [Fact]
    public void The_highest_roll_draws_the_last_row_that_weighs_anything()
    {
        // The float sum of a thousand tenths is less than a hundred.
        string[] rows = [.. Enumerable.Range(0, 1000).Select(number => $"{number}"), "weightless"];
        Assert.Equal("999", WeightedDraw.At(rows, row => row == "weightless" ? 0 : 0.1f, 100));
    }
}
