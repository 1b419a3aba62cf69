namespace LadleLane.Game;

/// <summary>A table's rows by their keys, in the order in which they stand in the files.</summary>
public sealed class Table<T> : OrderedDictionary<string, T> where T : class;
