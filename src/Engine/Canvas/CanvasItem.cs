namespace Engine;

/// <summary>A graphic or renderer on a canvas, with what its parents decide.</summary>
internal readonly record struct CanvasItem(Component Thing, CanvasAround Around);
