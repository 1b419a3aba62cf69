namespace LadleLane.Game;

/// <summary>The fat cat on his card. He speaks slowly, unless he is hurried.</summary>
public abstract class FatcatPopup(string title) : UIPopupCommon
{
    private const float TypingTime = 4;

    private Label text = null!;
    private Tween? typing;

    protected VisitorCard Card { get; } = new(title, "Cha_FatCat", 1140);

    protected bool IsTyping => typing is { IsOver: false };

    public void SkipContent()
    {
        typing?.Kill();
        text.Shown = int.MaxValue;
        EndSpeech();
    }

    /// <summary>All is said.</summary>
    protected virtual void EndSpeech() { }

    protected override void Build()
    {
        AddCard(Card);
        text = Card.AddWords("text", 220, 42);
        text.Add(new Button("skip") { Anchor = Anchor.Fill, Sinks = false }).Clicked += SkipContent;
    }

    protected void Say(string textId, params object[] values)
    {
        typing?.Kill();
        text.SetCatText(TextUtil.Format(textId, values));
        typing = text.Type(TypingTime / Math.Max(1, text.Plain.Length)).Done(EndSpeech);
    }
}
