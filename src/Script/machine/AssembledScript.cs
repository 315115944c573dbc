namespace as3.loomMVC.gs;

/// <summary>
/// The layout of an assembled script: its header, then lists with one entry for each instruction, starting at 1.
/// </summary>
internal static class AssembledScript
{
    public const int Header = 0, Codes = 1, Operands = 2, Fills = 3, Lines = 4, Counts = 5, Handlers = 6, Length = 7;
    public const int LabelTable = 0, MetaRecord = 1, Comments = 2, Names = 3, HeaderLength = 5;

    public static AS3DynamicObject Labels(Seq<object?> script) => (AS3DynamicObject)HeaderOf(script)[LabelTable]!;

    public static AS3DynamicObject Meta(Seq<object?> script) => (AS3DynamicObject)HeaderOf(script)[MetaRecord]!;

    /// <summary>Slots of variables by name, and the first free slot at each label.</summary>
    public static Array NamesOf(Seq<object?> script) => (Array)HeaderOf(script)[Names]!;

    public static Seq<int> CodesOf(Seq<object?> script) => (Seq<int>)script[Codes]!;

    private static Seq<object?> HeaderOf(Seq<object?> script) => (Seq<object?>)script[Header]!;
}
