namespace Engine;

/// <summary>A graphic or renderer on a canvas, with what it inherits from its parents.</summary>
internal readonly record struct CanvasItem(Component Thing, CanvasAround Around);
