namespace as3.loomMVC.gs;

/// <summary>Labels and the slots of variables, which are numbered globally or per function.</summary>
public partial class GSAssemblerLite
{
    private readonly OrderedDictionary<string, Place> _labels = [];
    private readonly List<string> _temporaryLabels = [];

    // What the script's name tables hold at a label: a function's own names, or the first slot that is free there.
    private readonly List<(Place At, object Value)> _nameTables = [];
    private readonly Dictionary<int, CodeLine> _injections = [];
    private AS3DynamicObject _names = new();
    private CodeLine? _allocation;
    private int _nextLocalId;

    private void StartNames()
    {
        _labels.Clear();
        _temporaryLabels.Clear();
        _nameTables.Clear();
        _injections.Clear();
        (_names, _allocation, _nextLocalId) = (new(), null, 0);
        _nameTables.Add((new() { Line = _code[0] }, _names));
        if (_options.keepMemoryForVM is not { script: { } running })
            return;
        _nextLocalId = AssembledScript.Meta(running).getInt("stackSize");
        if (AssembledScript.NamesOf(running).getElement<AS3DynamicObject>(0) is { } known)
            AS3DynamicObject.Copy(known, _names);
    }

    private int SlotOf(string name)
    {
        if (!_names.ContainsKey(name))
            _names[name] = _nextLocalId++;
        return _names.getInt(name);
    }

    private int HiddenSlot(string purpose) => SlotOf(purpose + _nextLocalId.ToString(CultureInfo.InvariantCulture));

    // "name:first,second": a function and its parameters, which get the next free slots.
    private void StartLabel(string command, string[] more)
    {
        _injections.Clear();
        var parts = command.Split(':');
        var here = _labels[parts[0]] = Here();
        if (_options.usePrivateStack)
        {
            CloseBlock();
            (_names, _nextLocalId) = (new(), 0);
            _nameTables.Add((here, _names));
        }
        else
            _nameTables.Add((here, _nextLocalId));
        foreach (var parameter in parts.Skip(1).Take(1).Concat(more).Where(name => name != ""))
            SlotOf(parameter);
        if (_options.usePrivateStack)
            Append(_allocation = new(Enum_GSCmd.allocStackSpace1, _line));
    }

    private void CloseBlock() => _allocation?.Set(_nextLocalId + (_names.ContainsKey("$this") ? 1000 : 0));
}
