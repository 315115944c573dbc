using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that fights can begin and end, and that buffs for the next cards choose at least one.</summary>
internal static class FightCheck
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
        EnemyWaveFactory when !record.Element.Elements("enemyList").Elements().Any() => "a fight against nobody never ends",
        // Plain units only speak.
        UnitFactory when record.Mod.caType != typeof(UnitCA) && record.Element.Attribute("controllerId") is null => "it can't fight without a controllerId",
        _ => null,
    };

    private static string? ProblemOfNextCards(XElement buff, RecordReader records) =>
        (string?)buff.Attribute("condition") is null or "Max" or "Min" ? "condition: only All, Equal, Greater and Less choose cards"
        // A card counts as played if it still holds the buff.
        : records.Get(nameof(BuffFactory), (string?)buff.Attribute("buff") ?? "") is { } given && !given.Mod.caType!.IsAssignableTo(typeof(BuffSustainCA))
            ? $"buff: '{given.IdCN}' doesn't last, so no card would count as played" : null;
}
