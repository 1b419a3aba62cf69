/*
 * Names callback shapes that return nothing; each is a type of its own, so an Action<int> variable
 * cannot be assigned to an IntDelegate, though a fitting lambda or method can.
 */
namespace LadleLane.Game;

public delegate void VoidDelegate();
public delegate void BoolDelegate(bool value);
public delegate void IntDelegate(int value);
public delegate void DoubleDelegate(double value);
public delegate void StringDelegate(string value);
public delegate void IntIntDelegate(int first, int second);
public delegate void StringIntDelegate(string text, int number);
public delegate void StringDoubleDelegate(string text, double number);
public delegate void StringStringDelegate(string first, string second);
public delegate void BoolBoolEvent(bool first, bool second);
public delegate void StringBoolEvent(string text, bool value);
