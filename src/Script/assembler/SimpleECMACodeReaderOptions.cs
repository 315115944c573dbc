namespace as3.loomMVC.gs;

/// <summary>Options of the tokenisers.</summary>
public class SimpleECMACodeReaderOptions : AirObject
{
    public bool ignoreSpaces;
    public bool ignoreMemo;

    /// <summary>Splits a.b.c at its dots; otherwise it is one word.</summary>
    public bool splitDot;
}
