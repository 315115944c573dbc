using System.Xml;

/// <summary>Registers the materials of breakthroughs and awakenings for the editor.</summary>
internal static class GrowthSchema
{
    public static string MaterialShowDetail(XmlElement row) =>
        row["itemId"]?.InnerText is { Length: > 0 } id ? $"{row["num"]?.InnerText}X{RecordText.NameOf(id, nameof(SourceMaterialFactory))}" : "未配置";
}
