using System.Numerics;

namespace Engine;

/// <summary>A rectangle that clips what is drawn; its edges fade when <see cref="Softness"/> is set.</summary>
/// <param name="ToMask">Transforms the drawn points to the space of <paramref name="Area"/>.</param>
/// <param name="Softness">The widths of the soft edges left, bottom, right and top.</param>
/// <param name="Outer">The parent mask, or none.</param>
public sealed record DrawMask(Matrix4x4 ToMask, Rect Area, Vector4 Softness, DrawMask? Outer);
