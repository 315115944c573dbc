namespace Authoring.Pictures;

/// <summary>A picture for an atlas, with what its sprite needs besides its place.</summary>
/// <param name="Data">"pixelsPerUnit left bottom right top pivotX pivotY".</param>
public sealed record AtlasPicture(string Name, Pixels Pixels, string Data);
