using as3.flash.filesystem;
using as3.flash.utils;
using as3.loomMVC.file;

namespace as3.loomMVC.gs;

/// <summary>Assembles the source text of scripts for the virtual machine.</summary>
public partial class GSAssemblerLite : AirObject
{
    public const int version = GSVirtualMachine.Version;

    private static readonly Dictionary<string, object?> Constants = new()
    {
        ["$true"] = true,
        ["$false"] = false,
        ["$null"] = null,
        ["$undefined"] = FlashCore.undefined,
        ["$NaN"] = double.NaN,
    };

    private readonly SimpleECMACodeReader _reader = new();

    // The state of the current assembly.
    private GSAssemblerOptions _options = null!;
    private SourceText _source = null!;
    private List<CodeLine> _code = [];
    private readonly List<Place> _nextPlaces = [];
    private int _line;

    /// <summary>Assembles a text, a file, or the file at a path; returns null if there is no text.</summary>
    public virtual Seq<object?>? assemble(object? scriptOrPath, GSAssemblerOptions? options = null, string? scriptName = null)
    {
        if (scriptOrPath is File file && string.IsNullOrEmpty(scriptName))
            scriptName = file.name;
        var text = TextOf(scriptOrPath);
        if (string.IsNullOrEmpty(text))
            return null;
        Start(options ?? new(false, false), text);
        try
        {
            return AssembleLines(text, scriptName);
        }
        catch (Exception failure) when (failure is not (Error or OutOfMemoryException))
        {
            throw new Error($"L{_line}: {failure.Message}");
        }
    }

    private Seq<object?>? AssembleLines(string text, string? scriptName)
    {
        var skipped = 0;
        for (var i = 0; i < _source.Lines.Length; i++)
        {
            // A continuation line has the same number as the line before it.
            if (_source.Lines[i].StartsWith('.'))
                skipped++;
            _line = i + 1 - skipped;
            AssembleLine(_source.Lines[i].TrimStart('.'));
        }
        if (_branches.Count > 0)
            throw new Error("case和caseEnd数量不匹配");
        CloseBlock();
        return Pack(text, scriptName);
    }

    /// <summary>Assembles the text of an embedded resource, which is a subclass of <see cref="ByteArray"/>.</summary>
    public virtual Seq<object?>? assembleClass(Type dataClass)
    {
        var data = (ByteArray)Activator.CreateInstance(dataClass)!;
        data.position = 0;
        return assemble(data.readUTFBytes((uint)data.length));
    }

    public virtual ByteArray? assembleAsAMF(string script, int encrypt = 0, GSAssemblerOptions? options = null, string? scriptName = null) =>
        this.encrypt(assemble(script, options, scriptName), encrypt);

    // Scripts have no binary format.
    public virtual ByteArray? encrypt(Seq<object?>? script, int encryptMethod, int randomSeed = -1, uint zipSeed = 0) => null;

    public virtual Seq<object?>? assembleAMF(ByteArray? amf) => null;

    /// <summary>The name of an opcode.</summary>
    public virtual object? decode(object? script) => script is string or int or double
        ? Mnemonics.NamesOf(WideCast.ToInt(script)).LastOrDefault() ?? (object)FlashCore.undefined
        : "";

    /// <summary>Kept for assemblers that check a script; this one reports its errors while it assembles.</summary>
    public virtual void checkError(string script) { }

    public virtual object? getConstValue(string name) => Constants.GetValueOrDefault(name);

    private string? TextOf(object? source)
    {
        if (source is null or Undefined)
            return null;
        if (source is File file)
            return file.extension is "bin" or "gs" ? null : FileUtils.readUTFBytes(file);
        var text = (string)source;
        if (!text.Contains('.') || text.Contains('\n') || text.Contains(' '))
            return text;
        return text.Contains(".bin") || text.Contains(".gs") ? null : FileUtils.readUTFBytes(new File(text));
    }

    private void Start(GSAssemblerOptions options, string text)
    {
        (_options, _source, _line) = (options, new(text), 0);
        _code = [new(0, 0)];
        _nextPlaces.Clear();
        _branches.Clear();
        _structures.Clear();
        _commented.Clear();
        _comments = _source.KeepsComments ? new() : null;
        StartNames();
    }

    // The position of the next instruction, which isn't known yet.
    private Place Here()
    {
        var place = new Place();
        _nextPlaces.Add(place);
        return place;
    }

    private void Append(CodeLine added)
    {
        foreach (var place in _nextPlaces)
            place.Line = added;
        _nextPlaces.Clear();
        _code.Add(added);
    }
}
