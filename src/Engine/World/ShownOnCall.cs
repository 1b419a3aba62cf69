namespace LadleLane.Engine;

/// <summary>What lies below it stays hidden until a clip calls for it.</summary>
public sealed class ShownOnCall : AnswersCall
{
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show(false);
    }

    protected override void Answer() => Show(true);

    private void Show(bool isOn)
    {
        foreach (var child in Object.Children) child.SetActive(isOn);
    }
}
