using System.Xml;

// Summaries of list rows and button handlers for the config editor.
public partial class CardFactory
{
    private const string Unset = "未配置";

    public string ShowTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string RandomActionShowDetail(XmlElement row) =>
        ActionOf(row) is { } action ? $"动作：{action} - 权重：{row["weight_SN"]?.InnerText}" : Unset;

    public string ChangeActionShowDetail(XmlElement row) =>
        ActionOf(row) is { } action ? $"{row["charge"]?.InnerText},{row["cost_SN"]?.InnerText}:{action}" : Unset;

    /// <summary>Numbers the cards of a chain in the config editor, starting with the card whose button was pressed.</summary>
    public void CountChargeLink(XmlElement element)
    {
        var chain = new List<XmlElement>();
        for (var row = element; row is not null && !chain.Contains(row); row = NextInChain(row))
        {
            Cell(row, "currentCharge").InnerText = chain.Count.ToString();
            chain.Add(row);
        }
        foreach (var row in chain)
            Cell(row, "chargeTotal").InnerText = (chain.Count - 1).ToString();
    }

    private static string? ActionOf(XmlElement row) =>
        row["actionId"]?.InnerText is { Length: > 0 } id ? RecordText.NameOf(id, nameof(UnitActionFactory)) : null;

    private static XmlElement Cell(XmlElement row, string name) =>
        row[name] ?? (XmlElement)row.AppendChild(row.OwnerDocument.CreateElement(name))!;

    private static XmlElement? NextInChain(XmlElement row)
    {
        var skills = Partner.Factory<SkillFactory>();
        if (!int.TryParse(row["chargeSkillId"]?.InnerText, out var skillId) || !skills.HasRecord(skillId))
            return null;
        var card = skills.GetCA<SkillActiveCA>(skillId)!.cardID.id;
        return row.ParentNode?.ChildNodes.OfType<XmlElement>().FirstOrDefault(other => other.GetAttribute("id") == card.ToString());
    }
}
