using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Authoring.Build;
using R;

namespace Authoring.Config;

/// <summary>Turns a record as authors write it into the row that the game reads, and its texts into the row of their translation.</summary>
/// <param name="language">The language of the translation. Texts that it lacks are English.</param>
internal sealed partial class RowWriter(RecordReader records, string language, Faults faults)
{
    public const string BaseLanguage = "zh";
    public const string English = "en";

    /// <summary>Marks the English text when it follows an attribute's name.</summary>
    public const string Suffix = "." + English;

    public XElement Write(WrittenRecord record, out XElement translation)
    {
        var block = Block.Of(record.Factory, record.Mod);
        var id = new XAttribute("id", record.Id);
        var row = new XElement("item", id, new XAttribute("idCN", record.IdCN), new XElement("mod", record.ModName));
        translation = new XElement("item", id);
        WriteValues(record, record.Element, block, row, translation);
        foreach (var list in record.Element.Elements())
        {
            var name = list.Name.LocalName;
            if (!block.Fields.TryGetValue(name, out var field) || field.Rows is null)
                faults.Add(record.PlaceOf(list), $"there is no list '{name}'{Only(block, areLists: true)}");
            else if (field.Kind == Enum_System.PropertyType.Tree)
                row.Add(WriteTree(record, list, field.Rows));
            else
                row.Add(WriteList(record, list, field.Rows, translation));
        }
        return row;
    }

    private XElement WriteList(WrittenRecord record, XElement list, Block block, XElement translation)
    {
        var rows = new XElement(list.Name);
        var translated = new XElement(list.Name);
        foreach (var written in list.Elements())
        {
            var row = new XElement("_item");
            var texts = new XElement("_item");
            WriteValues(record, written, block, row, texts);
            foreach (var inner in written.Elements())
                faults.Add(record.PlaceOf(inner), $"a row of '{list.Name}' can't have a list '{inner.Name}'");
            rows.Add(row);
            translated.Add(texts);
        }
        // The game counts a field's texts over all rows, so every row needs every field that one of them has.
        var names = translated.Elements().Elements().Select(text => text.Name).Distinct().ToArray();
        if (names.Length == 0)
            return rows;
        foreach (var texts in translated.Elements())
            foreach (var name in names)
                if (texts.Element(name) is null)
                    texts.Add(new XElement(name));
        translation.Add(translated);
        return rows;
    }

    // Nodes stand in pre-order, and an empty item closes the one that is open.
    private XElement WriteTree(WrittenRecord record, XElement tree, Block block)
    {
        var rows = new XElement(tree.Name);
        foreach (var root in tree.Elements())
            Add(root);
        if (tree.Elements().Skip(1).FirstOrDefault() is { } second)
            faults.Add(record.PlaceOf(second), $"'{tree.Name}' has more than one root");
        return rows;

        void Add(XElement written)
        {
            var node = new XElement("_item");
            WriteValues(record, written, block, node, null);
            if (!node.HasElements)
                faults.Add(record.PlaceOf(written), $"a node of '{tree.Name}' needs at least one property");
            rows.Add(node);
            foreach (var child in written.Elements())
                Add(child);
            rows.Add(new XElement("_item"));
        }
    }

    private void WriteValues(WrittenRecord record, XElement from, Block block, XElement to, XElement? translation)
    {
        foreach (var attribute in from.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (from == record.Element && name is "id" or "idCN" or "mod")
                continue;
            var parts = name.Split('.', 2);
            name = parts[0];
            if (!block.Fields.TryGetValue(name, out var field) || field.Rows is not null)
                Fault(attribute, $"there is no property '{name}'{Only(block, areLists: false)}");
            else if (parts is not [_, var code])
            {
                if (TryConvert(field, attribute.Value, out var value, out var problem))
                    to.Add(new XElement(name, value));
                else
                    Fault(attribute, $"{name}: {problem}");
                if (field.IsTranslated && attribute.Value.Any(IsChinese) && from.Attribute(name + Suffix) is null)
                    Fault(attribute, $"{name}: there is no {name}{Suffix}");
            }
            else if (!field.IsTranslated || translation is null)
                Fault(attribute, $"{name}: this text can't have a translation");
            else if (from.Attribute(name) is not { } original)
                Fault(attribute, $"{name}: only its translation is there");
            else if (!records.Translations.Contains(code) && !records.IsUnread(RecordReader.LanguageList))
                Fault(attribute, $"{name}: record {RecordReader.LanguageList} lists no language '{code}'");
            else if (Place().Matches(original.Value).FirstOrDefault(place => !attribute.Value.Contains(place.Value)) is { } lost)
                Fault(attribute, $"{attribute.Name}: it has no {lost}");
            else if (code == language || code == English && from.Attribute($"{name}.{language}") is null)
                translation.Add(new XElement(name, attribute.Value));
        }

        void Fault(XAttribute attribute, string what) => faults.Add(record.PlaceOf(attribute), what);
    }

    private static string Only(Block block, bool areLists) =>
        block.Fields.Where(field => field.Value.Rows is not null == areLists).Select(static field => field.Key).ToArray() is { Length: > 0 } names ? $", only {string.Join(", ", names)}" : "";

    private bool TryConvert(Field field, string text, out string value, out string problem)
    {
        value = text;
        problem = "";
        switch (field.Kind)
        {
            case Enum_System.PropertyType.Int when !int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _):
            case Enum_System.PropertyType.Long when !long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _):
                problem = $"'{text}' is not a whole number";
                break;
            case Enum_System.PropertyType.Double when !double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _):
                problem = $"'{text}' is not a number";
                break;
            case Enum_System.PropertyType.Bool when !bool.TryParse(text, out _):
                problem = $"'{text}' is neither true nor false";
                break;
            // Some options are known only to the editor, such as the animations of a figure, and some are written as one text with commas.
            case Enum_System.PropertyType.Enum when field.Property is { enumOption: null, arg0: string[] options } && !options.SelectMany(static option => option.Split(',')).Contains(text):
                problem = $"'{text}' is none of {string.Join(", ", options)}";
                break;
            case Enum_System.PropertyType.SafeNumber:
                if (decimal.TryParse(text, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number)
                    && number * SafeMath.safeNumberTime is var raw && raw == decimal.Truncate(raw) && Math.Abs(raw) < long.MaxValue)
                    value = ((long)raw).ToString(CultureInfo.InvariantCulture);
                else
                    problem = $"'{text}' is not a number of at most four decimals";
                break;
            case Enum_System.PropertyType.Factory:
                var factory = field.Property.arg0 as string ?? "";
                if (int.TryParse(text, out var id) ? id <= 0 || records.Has(id) : records.Find(factory, text) is { } found && (id = found) > 0)
                    value = id.ToString(CultureInfo.InvariantCulture);
                else
                    problem = $"there is no {factory} '{text}'";
                break;
        }
        return problem == "";
    }

    // A number or name that the game puts into the text
    [GeneratedRegex(@"%\d|#r")]
    private static partial Regex Place();

    public static bool IsChinese(char letter) => letter is >= '\u3400' and <= '\u9fff';
}
