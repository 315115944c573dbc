namespace as3.loomMVC.gs;

/// <summary>What a reader leaves out and where it cuts.</summary>
public class SimpleECMACodeReaderOptions : AirObject
{
    public bool ignoreSpaces;
    public bool ignoreMemo;

    /// <summary>Cuts a.b.c at its points; else it is one word.</summary>
    public bool splitDot;
}
