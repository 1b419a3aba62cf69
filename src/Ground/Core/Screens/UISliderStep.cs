namespace LadleLane.Game;

/// <summary>Lets a slider stand on whole steps only, the next higher one.</summary>
public sealed class UISliderStep : Behaviour
{
    public Slider? slider;
    public int stepAmount = 10;

    /// <summary>What the slider's full length stands for.</summary>
    public int maximum = 100;

    private int numberOfSteps;

    public void UpdateStep()
    {
        if (slider is not null) slider.Amount = stepAmount * MathF.Ceiling(MathF.Round(slider.Amount * numberOfSteps, 4)) / maximum;
    }

    protected override void OnEnabled() => numberOfSteps = stepAmount == 0 ? 0 : maximum / stepAmount;
}
