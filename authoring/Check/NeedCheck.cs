using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Finds fights, lessons and goods that lack what they can't do without, and buffs for the next cards that choose none.</summary>
internal static class NeedCheck
{
    public static void Run(RecordReader records, Faults faults)
    {
        foreach (var record in records.All)
            if (Problem(record, records) is { } problem)
                faults.Add(record.PlaceOf(record.Element), problem);
    }

    private static string? Problem(WrittenRecord record, RecordReader records) => record.Factory switch
    {
        BuffFactory when record.Mod.caType == typeof(BuffNextCardAddTempEffectCA) => ProblemOfNextCards(record.Element, records),
        EnemyWaveFactory when !HasRows(record, "enemyList") => "a fight against nobody never ends",
        ListFactory when record.Mod.caType == typeof(WaveListCA) && record.Element.Elements().Elements().ToArray() is [_, .., var last] && ((string?)last.Attribute("weight") ?? "1") == "1"
            => "the last wave never comes with a weight of 1",
        // Plain units only speak.
        UnitFactory when record.Mod.caType != typeof(UnitCA) && record.Element.Attribute("controllerId") is null => "it can't fight without a controllerId",
        AFKEventFactory when record.ModName == AFKEventFactory.Fight && record.Element.Attribute("levelId") is null => "nothing stands on the rails without a levelId",
        GuideFactory when !HasRows(record, "orderList") => "a lesson needs a step in its orderList",
        CommodityFactory when record.Element.Attribute("recycleItem") is null && !HasRows(record, "commodityItemList") => "it neither sells something (commodityItemList) nor takes it back (recycleItem)",
        CommodityFactory when record.Element.Elements("moneyList").Concat(record.Element.Elements("recycleMoneyList")).Elements().Count() != 1 => "shops show one price, which may be 0",
        _ => null,
    };

    private static bool HasRows(WrittenRecord record, string list) => record.Element.Elements(list).Elements().Any();

    private static string? ProblemOfNextCards(XElement buff, RecordReader records) =>
        (string?)buff.Attribute("condition") is null or "Max" or "Min" ? "condition: only All, Equal, Greater and Less choose cards"
        // A card counts as played if it still holds the buff.
        : records.Get(nameof(BuffFactory), (string?)buff.Attribute("buff") ?? "") is { } given && !given.Mod.caType!.IsAssignableTo(typeof(BuffSustainCA))
            ? $"buff: '{given.IdCN}' doesn't last, so no card would count as played" : null;
}
