using System.Xml;

/// <summary>What the editor shows of what breakthroughs and awakenings take.</summary>
internal static class GrowthSchema
{
    public static string MaterialShowDetail(XmlElement row) =>
        row["itemId"]?.InnerText is { Length: > 0 } id ? $"{row["num"]?.InnerText}X{RecordText.NameOf(id, nameof(SourceMaterialFactory))}" : "未配置";
}
