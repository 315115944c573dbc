namespace Engine;

/// <summary>Which repeated callbacks a component class overrides; the others cost nothing.</summary>
[Flags]
internal enum CallbackKinds : byte
{
    None = 0,
    Started = 1,
    FixedStep = 2,
    Frame = 4,
    AfterFrame = 8,
}
