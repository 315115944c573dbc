using System.Xml;
using System.Xml.Linq;
using R;

namespace Authoring.Config;

/// <summary>A record as it stands in a file of "content/config".</summary>
internal sealed record WrittenRecord(string File, XElement Element, FactoryBase Factory, string ModName, ModVO Mod, int Id, string IdCN)
{
    /// <summary>All that it sets, also in its lists and trees.</summary>
    public IEnumerable<(XAttribute Written, Field Field)> Values => Block.Of(Factory, Mod).ValuesOf(Element);

    /// <summary>The rows of one of its lists.</summary>
    public IEnumerable<XElement> Rows(string list) => Element.Elements(list).Elements();

    public string PlaceOf(XObject part) => PlaceOf(File, part) + $": {Factory.alias} {Id} '{IdCN}'";

    public static string PlaceOf(string file, XObject part) => $"{file}, line {((IXmlLineInfo)part).LineNumber}";
}
