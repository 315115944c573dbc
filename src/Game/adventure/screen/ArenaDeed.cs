namespace Adv;

/// <summary>What the controls of the arena's screen do.</summary>
public enum ArenaDeed
{
    /// <summary>Switches back to the weapon.</summary>
    Fight,
    Catch,
    Fish,
    Dig,

    /// <summary>Casts the line, or pulls it in.</summary>
    Cast,

    /// <summary>Lifts the jar when pressed and throws it when released.</summary>
    Throw,

    /// <summary>Asks for confirmation, unless the result is on the screen already.</summary>
    Leave,
    Stay,
    Again,
}
