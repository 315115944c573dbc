using System.Text;
using System.Xml;
using R;

namespace Fights;

/// <summary>Writes rows for buffs of any kind, from the kinds' own properties.</summary>
/// <param name="idOf">Gives the record that a property of this factory names.</param>
internal sealed class BuffRows(Func<string, int> idOf)
{
    private readonly BuffFactory _factory = Partner.Factory<BuffFactory>();

    /// <param name="round">0 leaves every property as it is; others fill all in, and choose other options each.</param>
    /// <param name="amountSN">What all exact numbers are.</param>
    public XmlElement Write(int id, string kind, int round, long amountSN)
    {
        var text = new StringBuilder($"<item id='{id}' idCN='{kind}{id}'><mod>{kind}</mod>");
        if (round > 0)
        {
            var place = 0;
            Fill(_factory.GetMod(kind)!.propertyList, ref place, round, amountSN, text);
        }
        var document = new XmlDocument();
        document.LoadXml(text.Append("</item>").ToString());
        return document.DocumentElement!;
    }

    private void Fill(List<ModPropertyVO> properties, ref int place, int round, long amountSN, StringBuilder text)
    {
        for (; place < properties.Count && properties[place].name != "end"; place++)
        {
            var property = properties[place];
            var kind = (Enum_System.PropertyType)property.type;
            if (property.name is "id" or "idCN" or "mod" || kind is Enum_System.PropertyType.SysButton or Enum_System.PropertyType.SysLine)
                continue;
            text.Append($"<{property.name}>");
            if (kind is Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree)
            {
                place++;
                text.Append("<_item>");
                Fill(properties, ref place, round, amountSN, text);
                text.Append("</_item>");
            }
            else
                text.Append(kind switch
                {
                    Enum_System.PropertyType.Int => property.name == "durationFrame" ? "4" : "1",
                    Enum_System.PropertyType.Double => "1",
                    Enum_System.PropertyType.SafeNumber => amountSN,
                    Enum_System.PropertyType.Bool => Choose(property, round, ["True", "False"]),
                    Enum_System.PropertyType.Enum => Choose(property, round, (string[])property.arg0!),
                    Enum_System.PropertyType.Factory => idOf(((string)property.arg0!).Split('#')[0]),
                    _ => "",
                });
            text.Append($"</{property.name}>");
        }
    }

    // Any will do, as long as it is the same each time.
    private static string Choose(ModPropertyVO property, int round, string[] options) =>
        options[((property.name.Sum(static letter => letter) * 7 / round) + (round * 3)) % options.Length];
}
