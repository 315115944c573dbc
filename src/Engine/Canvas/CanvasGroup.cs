namespace Engine;

/// <summary>Fades everything below its object and decides whether any of it can be touched.</summary>
public sealed class CanvasGroup : Component, IHasAlpha
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether controls below answer; they look disabled when not.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether the pointer meets what is below, or goes through it.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Ignores the groups around this one.</summary>
    public bool IsApart { get; set; }
}
