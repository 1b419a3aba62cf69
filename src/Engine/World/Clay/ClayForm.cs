namespace LadleLane.Engine;

/// <summary>A clay file is meshed three times: for the street from afar, for the street, and for pictures that fill a screen.</summary>
internal enum ClayForm { Small, Usual, Large }
