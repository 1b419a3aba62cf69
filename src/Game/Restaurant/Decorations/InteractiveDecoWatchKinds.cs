namespace LadleLane.Game;

public enum InteractiveObjectType { None, Sofa, ClawMachine, VendingMachine, Paint, Fountain, Aquarium, DanceStage, MusicStation }

// The kinds that cats watch differ only in how long they stay. How many can watch at once, each object file says with its spots.

public sealed class InteractiveDecoDanceWatch() : WatchedDecoration(shortestStay: 6, longestStay: 8);

public sealed class InteractiveDeco_Aquarium() : WatchedDecoration(shortestStay: 5, longestStay: 8);

public sealed class InteractiveDeco_ClawMachine() : WatchedDecoration(shortestStay: 3, longestStay: 4);

public sealed class InteractiveDeco_Fountain() : WatchedDecoration(shortestStay: 4, longestStay: 6);

public sealed class InteractiveDeco_MusicStation() : WatchedDecoration(shortestStay: 6, longestStay: 8);

public sealed class InteractiveDeco_Paint() : WatchedDecoration(shortestStay: 1, longestStay: 2);

public sealed class InteractiveDeco_VendingMachine() : WatchedDecoration(shortestStay: 2, longestStay: 3);
