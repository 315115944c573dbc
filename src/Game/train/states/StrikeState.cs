namespace Plume;

/// <summary>What the ram is doing.</summary>
public enum StrikeState : sbyte
{
    None,
    Ready,
    Start,
    Finish,
    Fail,
    Trigger,
    NoUse,
    NoHave,
}
