using System.Xml;

/// <summary>Summaries for the editor of rows that refer to other records.</summary>
internal static class RowText
{
    public const string Empty = "未配置。";

    /// <summary>For rows without a summary.</summary>
    public static string None(XmlElement row) => Empty;

    /// <summary>The number and the name of the reward in a row.</summary>
    public static string Reward(XmlElement row) => NameOf(row["itemId"]) is { } name ? $"{row["num"]?.InnerText}*{name}" : Empty;

    public static string Guidance(XmlElement row) => NameOf(row["guildanceID"]) ?? Empty;

    private static string? NameOf(XmlElement? reference) =>
        int.TryParse(reference?.InnerText, out var id) ? new FactoryOrder { id = id }.GetCA()?.idCN : null;
}
