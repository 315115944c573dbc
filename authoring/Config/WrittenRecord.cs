using System.Xml;
using System.Xml.Linq;
using R;

namespace Authoring.Config;

/// <summary>A record as it stands in a file of "content/config".</summary>
internal sealed record WrittenRecord(string File, XElement Element, FactoryBase Factory, string ModName, ModVO Mod, int Id, string IdCN)
{
    public string PlaceOf(XObject part) => PlaceOf(File, part) + $": {Factory.alias} {Id} '{IdCN}'";

    public static string PlaceOf(string file, XObject part) => $"{file}, line {((IXmlLineInfo)part).LineNumber}";
}
