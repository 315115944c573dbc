using System.Xml;

// Summaries of list rows for the config editor.
public partial class BuffFactory
{
    public static string ShowTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public static string ShowTargetTagDetail(XmlElement row) => ShowTagDetail(row);

    public static string ShowUnitDetail(XmlElement row) => RecordText.NameOf(row, "summonId", nameof(UnitFactory));

    public static string ShowOverlaySourceDetail(XmlElement row) => row["sourceType"]?.InnerText ?? "";

    public static string DotEffectShowDetail(XmlElement row) => RecordText.NameOf(row, "buffId", nameof(BuffFactory));

    public static string ShowAdditionalBuffDetail(XmlElement row) => RecordText.NameOf(row, "additionalBuffId", nameof(BuffFactory));

    public static string ShowDetail(XmlElement row) => RecordText.NameOf(row, "frameEventId", nameof(FrameEventFactory));

    public static string ShowSkillCostDetail(XmlElement row) =>
        row["cardId"] is not null && int.TryParse(row["cost_SN"]?.InnerText, out var costSN)
            ? $"{RecordText.NameOf(row, "cardId", nameof(CardFactory))}: 差值{SafeMath.SafeNumberToInt(costSN)}"
            : "";
}
