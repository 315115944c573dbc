namespace Engine;

/// <summary>The repeated callbacks that a component class overrides; others aren't called, and cost nothing.</summary>
[Flags]
internal enum CallbackKinds : byte
{
    None = 0,
    Started = 1,
    FixedStep = 2,
    Frame = 4,
    AfterFrame = 8,
}
