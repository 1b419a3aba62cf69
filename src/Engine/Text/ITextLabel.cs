namespace LadleLane.Engine;

/// <summary>Whatever shows a text: a label, an input field. Font and material are the names of assets.</summary>
public interface ITextLabel
{
    string Text { get; set; }

    string Font { get; set; }

    string Material { get; set; }
}
