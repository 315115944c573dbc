using System.Xml;

/// <summary>What the editor shows of rows that name other records.</summary>
internal static class RowText
{
    public const string Empty = "未配置。";

    /// <summary>For rows without a text of their own.</summary>
    public static string None(XmlElement row) => Empty;

    /// <summary>The number and the name of what a row gives.</summary>
    public static string Reward(XmlElement row) => NameOf(row["itemId"]) is { } name ? $"{row["num"]?.InnerText}*{name}" : Empty;

    public static string Guidance(XmlElement row) => NameOf(row["guildanceID"]) ?? Empty;

    private static string? NameOf(XmlElement? reference) =>
        int.TryParse(reference?.InnerText, out var id) ? new FactoryOrder { id = id }.GetCA()?.idCN : null;
}
