namespace Adv;

/// <summary>What the controls of the arena's screen do.</summary>
public enum ArenaDeed
{
    /// <summary>Back to the lamp, or whatever one fights with.</summary>
    Fight,
    Catch,
    Fish,
    Dig,

    /// <summary>Throws the line, and pulls it in.</summary>
    Cast,

    /// <summary>Lifts the jar when pressed and lets it fly when released.</summary>
    Throw,

    /// <summary>Asks first, unless the result is on the screen already.</summary>
    Leave,
    Stay,
    Again,
}
