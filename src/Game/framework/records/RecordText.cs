using System.Xml;

/// <summary>Names the record that a row of the config editor refers to.</summary>
internal static class RecordText
{
    /// <summary>The name of the record in a row's column; something else where the column is missing or empty.</summary>
    public static string NameOf(XmlElement row, string column, string factoryName, string otherwise = "") =>
        row[column]?.InnerText is { Length: > 0 } text ? NameOf(text, factoryName) : otherwise;

    public static string NameOf(string id, string factoryName) =>
        int.TryParse(id, out var number) && number > 0 ? CBus.Instance.GetFactory(factoryName)!.GetCA(number, false)?.idCN ?? "" : "";
}
