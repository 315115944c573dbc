namespace Engine;

/// <summary>How far a component has come in its life.</summary>
[Flags]
internal enum ComponentState : byte
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,
    StartPending = 8,
}
