using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The one way to ask whether a stored reference still stands for something.</summary>
public static class Life
{
    public static bool Alive([NotNullWhen(true)] Living? thing) => thing is { IsGone: false };

    public static bool Alive([NotNullWhen(true)] object? thing) => thing is not null and not Living { IsGone: true };
}
