using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that fights can begin and end.</summary>
internal static class FightCheck
{
    public static void Run(RecordReader records, Faults faults)
    {
        foreach (var record in records.All)
            if (Problem(record) is { } problem)
                faults.Add(record.PlaceOf(record.Element), problem);
    }

    private static string? Problem(WrittenRecord record) => record.Factory switch
    {
        EnemyWaveFactory when !record.Element.Elements("enemyList").Elements().Any() => "a fight against nobody never ends",
        // Plain units only speak.
        UnitFactory when record.Mod.caType != typeof(UnitCA) && record.Element.Attribute("controllerId") is null => "it can't fight without a controllerId",
        _ => null,
    };
}
