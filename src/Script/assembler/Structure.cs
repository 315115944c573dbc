namespace as3.loomMVC.gs;

/// <summary>A loop or a choice that is still open.</summary>
internal sealed class Structure(CodeLine opening)
{
    public readonly CodeLine Opening = opening;
    public readonly List<CodeLine> Breaks = [];
    public readonly List<CodeLine> Continues = [];

    /// <summary>The places of a choice's cases; nothing for a loop.</summary>
    public AS3Dictionary? Cases;
    public bool HasDefault;
}
