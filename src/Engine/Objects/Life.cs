using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The one way to test whether a stored reference is still alive.</summary>
public static class Life
{
    public static bool Alive([NotNullWhen(true)] Living? thing) => thing is { IsGone: false };

    public static bool Alive([NotNullWhen(true)] object? thing) => thing is not null and not Living { IsGone: true };
}
