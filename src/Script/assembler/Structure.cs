namespace as3.loomMVC.gs;

/// <summary>A loop or a switch that is still open.</summary>
internal sealed class Structure(CodeLine opening)
{
    public readonly CodeLine Opening = opening;
    public readonly List<CodeLine> Breaks = [];
    public readonly List<CodeLine> Continues = [];

    /// <summary>The positions of a switch's cases; null for a loop.</summary>
    public AS3Dictionary? Cases;
    public bool HasDefault;
}
