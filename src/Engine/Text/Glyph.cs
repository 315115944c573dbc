namespace Engine;

/// <summary>A rasterised glyph: its texture coordinates, and its rectangle relative to the origin on the baseline, in pixels.</summary>
internal readonly record struct Glyph(Texture? Page, Rect Part, Rect Area);
