namespace LadleLane.Game;

/// <summary>One object of the scene that features can find and hang their own layers on.</summary>
public sealed class MultiLayerController : SceneSingleton<MultiLayerController>;
