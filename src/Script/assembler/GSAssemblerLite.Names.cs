namespace as3.loomMVC.gs;

/// <summary>Labels, and slots for variables: one numbering for all, or one for each function.</summary>
public partial class GSAssemblerLite
{
    private readonly OrderedDictionary<string, Place> labels = [];
    private readonly List<string> temporaryLabels = [];

    // What the script's name tables hold at a label: a function's own names, or the first slot that is free there.
    private readonly List<(Place At, object Value)> nameTables = [];
    private readonly Dictionary<int, CodeLine> injections = [];
    private AS3DynamicObject names = new();
    private CodeLine? allocation;
    private int nextLocalId;

    private void StartNames()
    {
        labels.Clear();
        temporaryLabels.Clear();
        nameTables.Clear();
        injections.Clear();
        (names, allocation, nextLocalId) = (new(), null, 0);
        nameTables.Add((new() { Line = code[0] }, names));
        if (options.keepMemoryForVM is not { script: { } running })
            return;
        nextLocalId = AssembledScript.Meta(running).getInt("stackSize");
        if (AssembledScript.NamesOf(running).getElement<AS3DynamicObject>(0) is { } known)
            AS3DynamicObject.Copy(known, names);
    }

    private int SlotOf(string name)
    {
        if (!names.ContainsKey(name))
            names[name] = nextLocalId++;
        return names.getInt(name);
    }

    private int HiddenSlot(string purpose) => SlotOf(purpose + nextLocalId.ToString(CultureInfo.InvariantCulture));

    // "name:first,second": a function and its parameters, which take the first slots from here on.
    private void StartLabel(string command, string[] more)
    {
        injections.Clear();
        var parts = command.Split(':');
        var here = labels[parts[0]] = Here();
        if (options.usePrivateStack)
        {
            CloseBlock();
            (names, nextLocalId) = (new(), 0);
            nameTables.Add((here, names));
        }
        else
            nameTables.Add((here, nextLocalId));
        foreach (var parameter in parts.Skip(1).Take(1).Concat(more).Where(name => name != ""))
            SlotOf(parameter);
        if (options.usePrivateStack)
            Append(allocation = new(Enum_GSCmd.allocStackSpace1, line));
    }

    private void CloseBlock() => allocation?.Set(nextLocalId + (names.ContainsKey("$this") ? 1000 : 0));
}
