namespace Engine;

/// <summary>A drawn letter: where its picture is, and where that lies around the letter's place on the base line, in pixels.</summary>
internal readonly record struct Glyph(Texture? Page, Rect Part, Rect Area);
