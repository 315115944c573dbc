using System.Xml;

/// <summary>How the editor shows the materials that breakthroughs and awakenings use up.</summary>
internal static class GrowthSchema
{
    public static string MaterialShowDetail(XmlElement row) =>
        row["itemId"]?.InnerText is { Length: > 0 } id ? $"{row["num"]?.InnerText}X{RecordText.NameOf(id, nameof(SourceMaterialFactory))}" : "未配置";
}
