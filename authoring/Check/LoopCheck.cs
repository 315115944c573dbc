using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using R.MapEvent;

namespace Authoring.Check;

/// <summary>Finds records that begin themselves again at once, perhaps by way of others: the program would end with a stack overflow, or hang.</summary>
internal static class LoopCheck
{
    public static void Run(RecordReader records, Faults faults)
    {
        foreach (var record in records.All)
        {
            List<WrittenRecord> begun = [.. BegunBy(record)];
            for (var index = 0; index < begun.Count; index++)
                begun.AddRange(BegunBy(begun[index]).Except(begun).ToArray());
            if (begun.Contains(record))
                faults.Add(record.PlaceOf(record.Element), "it begins itself again without end");
        }

        IEnumerable<WrittenRecord> BegunBy(WrittenRecord record) => record.Factory switch
        {
            // Conditions, and all orders but the first, wait for a later moment.
            GuildanceFactory => record.Rows("conditionList").Any() ? [] : records.NamedBy(record).Take(1),
            GuildanceOrderFactory or LogicFactory or MapEventFactory or SoundFactory => records.NamedBy(record),
            // Questions wait for an answer.
            PlotFactory when record.Mod.caType == typeof(PlotTreeCA) => records.NamedBy(record),
            _ => [],
        };
    }
}
