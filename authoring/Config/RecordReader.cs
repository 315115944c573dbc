using System.Xml;
using System.Xml.Linq;
using Authoring.Build;
using R;

namespace Authoring.Config;

/// <summary>Reads which records there are, so that they can refer to each other by name.</summary>
internal sealed class RecordReader(GameFactories factories, Faults faults)
{
    private readonly Dictionary<int, WrittenRecord> byId = [];
    private readonly Dictionary<(string Factory, string Name), WrittenRecord> byName = [];

    public IEnumerable<WrittenRecord> All => byId.Values.OrderBy(record => record.Id);

    public bool Has(int id) => byId.ContainsKey(id);

    /// <param name="factory">One factory or several, separated by "#".</param>
    public int? Find(string factory, string name) =>
        factory.Split('#').Select(one => byName.GetValueOrDefault((one, name))?.Id).FirstOrDefault(id => id is not null);

    public void Read(SourceFile file)
    {
        XElement root;
        try
        {
            root = XDocument.Load(new MemoryStream(file.Bytes), LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException failure)
        {
            faults.Add($"{file.Name}, line {failure.LineNumber}", failure.Message);
            return;
        }
        foreach (var element in root.Elements())
            if (Problem(file.Name, element, out var record) is { } problem)
                faults.Add(WrittenRecord.PlaceOf(file.Name, element), problem);
            else
            {
                byId.Add(record!.Id, record);
                byName.Add((record.Factory.alias, record.IdCN), record);
            }
    }

    private string? Problem(string file, XElement element, out WrittenRecord? record)
    {
        record = null;
        var name = element.Name.LocalName;
        if (factories.Find(name) is not { } factory)
            return $"there is no factory '{name}'";
        var idText = (string?)element.Attribute("id");
        var idCN = (string?)element.Attribute("idCN") ?? "";
        if (!int.TryParse(idText, out var id))
            return $"{name}: the id must be a whole number, not '{idText}'";
        var start = factories.Data.GetStartID(name);
        if (id < start || id >= start + 100000)
            return $"{name} {id}: ids of {name} go from {start} to {start + 99999}";
        if (idCN == "")
            return $"{name} {id}: there is no idCN";
        // Most factories have one kind; only the others need to be told.
        var modName = (string?)element.Attribute("mod") ?? (factory.ModNames is [var only] ? only : "");
        if (factory.GetMod(modName) is not { } mod)
            return $"{name} {id} '{idCN}': there is no kind '{modName}', only {string.Join(", ", factory.ModNames)}";
        if (byId.TryGetValue(id, out var other))
            return $"{name} {id} '{idCN}': '{other.IdCN}' in {other.File} has the same id";
        if (byName.TryGetValue((name, idCN), out other))
            return $"{name} {id} '{idCN}': {other.Id} in {other.File} has the same idCN";
        record = new(file, element, factory, modName, mod, id, idCN);
        return null;
    }
}
