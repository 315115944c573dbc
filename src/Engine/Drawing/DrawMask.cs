using System.Numerics;

namespace Engine;

/// <summary>A rectangle outside of which nothing shows; with soft edges when <see cref="Softness"/> is set.</summary>
/// <param name="ToMask">Takes drawn points to the space in which <paramref name="Area"/> lies.</param>
/// <param name="Softness">The width of the fading edges left, bottom, right and top.</param>
/// <param name="Outer">The mask around this one, or none.</param>
public sealed record DrawMask(Matrix4x4 ToMask, Rect Area, Vector4 Softness, DrawMask? Outer);
