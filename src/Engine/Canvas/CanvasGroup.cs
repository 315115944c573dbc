namespace Engine;

/// <summary>Fades everything below its object, and decides whether any of it reacts to input.</summary>
public sealed class CanvasGroup : Component, IHasAlpha
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether controls below react to input; if not, they look disabled.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether the pointer can hit what is below, or passes through it.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Ignores the parent groups.</summary>
    public bool IsApart { get; set; }

    /// <summary>Whether the groups around an object have faded it out. The pointer may still hit it.</summary>
    public static bool HasFadedOut(SceneObject thing) => CanvasAround.Of(thing).Alpha <= 0;
}
