namespace Engine;

/// <summary>The stages of its life cycle that a component has reached.</summary>
[Flags]
internal enum ComponentState : byte
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,
    StartPending = 8,
}
