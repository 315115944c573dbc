using System.Globalization;
using System.Xml.Linq;
using LoomC.DataStruct.Binary;
using R;
using Resource.AllBin;

namespace Authoring.Config;

/// <summary>Writes the rows of a factory as a binary section file.</summary>
internal static class SectionFile
{
    public static byte[] Write(FactoryBase factory, IReadOnlyList<XElement> rows)
    {
        var context = TarnBinarySectionContext.CreateContext(new SingleBinTable(), true);
        var root = context.root!;
        var meta = root.CreateSection("metaSection");
        // The same rows always give the same file.
        meta.SetValue("author", "");
        meta.SetValue("date", 0L);
        meta.SetValue("etc", "");
        var menu = root.CreateSection("menuSection");
        var data = root.CreateSection("dataSection");
        menu.SetValue("numCAs", rows.Count);
        data.SetValue("numCAs", rows.Count);
        for (var index = 0; index < rows.Count; index++)
        {
            var entry = menu.CreateSection("caIndexes");
            entry.SetValue("id", (int)rows[index].Attribute("id")!);
            entry.SetValue("idCN", (string)rows[index].Attribute("idCN")!);
            entry.SetValue("index", index);
            WriteRecord(data.CreateSection("caData"), factory, rows[index]);
        }
        var file = new MemoryStream();
        context.WriteData(file);
        return file.ToArray();
    }

    private static void WriteRecord(BinarySection record, FactoryBase factory, XElement row)
    {
        var modName = row.Element("mod")!.Value;
        AddLine(record, "id", Enum_System.PropertyType.Int, (int)row.Attribute("id")!);
        AddLine(record, "idCN", Enum_System.PropertyType.String, (string)row.Attribute("idCN")!);
        AddLine(record, "mod", Enum_System.PropertyType.Enum, modName);
        WriteValues(record, Block.Of(factory, factory.GetMod(modName)!), row, 3);
    }

    private static void WriteValues(BinarySection map, Block block, XElement row, int count)
    {
        foreach (var element in row.Elements())
        {
            if (!block.Fields.TryGetValue(element.Name.LocalName, out var field))
                continue;
            count++;
            if (field.Rows is null)
            {
                AddLine(map, element.Name.LocalName, field.Kind, Value(field.Kind, element.Value));
                continue;
            }
            var list = AddLine(map, element.Name.LocalName, field.Kind, null).CreateSection("value");
            list.SetValue("itemType", (byte)field.Kind);
            list.SetValue("numItems", element.Elements().Count());
            foreach (var item in element.Elements())
                WriteValues(list.CreateSection("items"), field.Rows, item, 0);
        }
        map.SetValue("numProperties", count);
    }

    private static BinarySection AddLine(BinarySection map, string key, Enum_System.PropertyType kind, object? value)
    {
        var line = map.CreateSection("propertyLines");
        line.SetValue("key", key);
        line.SetValue("type", (byte)kind);
        if (value is not null)
            line.SetValue("value", value);
        return line;
    }

    private static object Value(Enum_System.PropertyType kind, string text) => kind switch
    {
        Enum_System.PropertyType.Int or Enum_System.PropertyType.Factory => int.Parse(text, CultureInfo.InvariantCulture),
        Enum_System.PropertyType.Double => double.Parse(text, CultureInfo.InvariantCulture),
        Enum_System.PropertyType.SafeNumber or Enum_System.PropertyType.Long => long.Parse(text, CultureInfo.InvariantCulture),
        Enum_System.PropertyType.Bool => bool.Parse(text),
        _ => text,
    };
}
