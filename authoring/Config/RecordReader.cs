using System.Globalization;
using System.Xml.Linq;
using Authoring.Build;
using R;

namespace Authoring.Config;

/// <summary>Collects all records, so that they can refer to each other by name.</summary>
internal sealed class RecordReader(GameFactories factories, Faults faults)
{
    /// <summary>The record of the languages that the settings offer.</summary>
    public const int LanguageList = 99900026;

    private readonly Dictionary<int, WrittenRecord> _byId = [];
    private readonly Dictionary<(string Factory, string Name), WrittenRecord> _byName = [];

    // The names and ids of records that can't be read: references to them are no faults.
    private readonly Dictionary<string, int> _unread = [];

    public IEnumerable<WrittenRecord> All => _byId.Values.OrderBy(record => record.Id);

    /// <summary>The languages that texts are translated into.</summary>
    public string[] Translations => field ??=
        [.. (_byId.GetValueOrDefault(LanguageList)?.Element.Descendants().Attributes("languageType") ?? []).Select(static code => code.Value)
            .Prepend(RowWriter.English).Except([RowWriter.BaseLanguage])];

    /// <summary>Reads all records of the content.</summary>
    public static RecordReader ReadAll(GameFactories factories, ContentFolder content, Faults faults)
    {
        var records = new RecordReader(factories, faults);
        foreach (var file in content.In("config", ".xml"))
            records.Read(file);
        return records;
    }

    public bool Has(int id) => _byId.ContainsKey(id) || IsUnread(id);

    /// <summary>Whether a record exists but can't be read.</summary>
    public bool IsUnread(int id) => _unread.ContainsKey(id.ToString(CultureInfo.InvariantCulture));

    /// <summary>Whether a factory has a record of this name or id.</summary>
    public bool Has(string factory, string name) => Get(factory, name) is not null || _unread.ContainsKey(name);

    /// <summary>A factory's record by its name or id.</summary>
    public WrittenRecord? Get(string factory, string name) =>
        int.TryParse(name, out var id) && _byId.GetValueOrDefault(id) is { } record && record.Factory.alias == factory ? record : _byName.GetValueOrDefault((factory, name));

    /// <param name="factory">One factory or several, separated by "#".</param>
    public int? Find(string factory, string name) =>
        factory.Split('#').Select(one => _byName.GetValueOrDefault((one, name))?.Id).FirstOrDefault(id => id is not null) ?? (_unread.TryGetValue(name, out var id) ? id : null);

    /// <summary>The records that a record names.</summary>
    public IEnumerable<WrittenRecord> NamedBy(WrittenRecord record) =>
        from value in record.Values
        where value.Field.Kind == Enum_System.PropertyType.Factory
        let id = int.TryParse(value.Written.Value, out var number) ? number : Find(value.Field.Property.arg0 as string ?? "", value.Written.Value)
        where id is not null && _byId.ContainsKey(id.Value)
        select _byId[id.Value];

    private void Read(SourceFile file)
    {
        var isDamaged = false;
        var records = file.Records(damage =>
        {
            isDamaged = true;
            faults.Add(file.Name, damage);
        });
        foreach (var element in records)
            if (isDamaged)
                Forgive(element);
            else if (Problem(file.Name, element, out var record) is { } problem)
            {
                faults.Add(WrittenRecord.PlaceOf(file.Name, element), problem);
                Forgive(element);
            }
            else
            {
                _byId.Add(record!.Id, record);
                _byName.Add((record.Factory.alias, record.IdCN), record);
            }
    }

    private void Forgive(XElement element)
    {
        var id = (string?)element.Attribute("id") ?? "";
        _unread[id] = _unread[(string?)element.Attribute("idCN") ?? ""] = int.TryParse(id, out var number) ? number : 1;
    }

    private string? Problem(string file, XElement element, out WrittenRecord? record)
    {
        record = null;
        var name = element.Name.LocalName;
        if (factories.Find(name) is not { } factory)
            return element.Parent is null ? $"'{name}' is neither 'config' nor a factory" : $"there is no factory '{name}'";
        var idText = (string?)element.Attribute("id");
        var idCN = (string?)element.Attribute("idCN") ?? "";
        if (!int.TryParse(idText, out var id))
            return $"{name}: the id must be a whole number, not '{idText}'";
        var start = factories.Data.GetStartID(name);
        if (id < start || id >= start + 100000)
            return $"{name} {id}: ids of {name} go from {start} to {start + 99999}";
        if (idCN == "")
            return $"{name} {id}: there is no idCN";
        // Only factories with several kinds need the attribute.
        var modName = (string?)element.Attribute("mod") ?? (factory.ModNames is [var only] ? only : "");
        if (factory.GetMod(modName) is not { } mod)
            return $"{name} {id} '{idCN}': there is no kind '{modName}', only {string.Join(", ", factory.ModNames)}";
        if (_byId.TryGetValue(id, out var other))
            return $"{name} {id} '{idCN}': '{other.IdCN}' in {other.File} has the same id";
        if (_byName.TryGetValue((name, idCN), out other))
            return $"{name} {id} '{idCN}': {other.Id} in {other.File} has the same idCN";
        record = new(file, element, factory, modName, mod, id, idCN);
        return null;
    }
}
