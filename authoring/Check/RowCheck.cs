using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using R;
using tarn.home;

namespace Authoring.Check;

/// <summary>Checks that the rows of lists name what they are about, where the game fails without: foes, skills, stops, goods and so on.</summary>
internal static class RowCheck
{
    public static void Run(RecordReader records, Faults faults)
    {
        foreach (var record in records.All.Where(static record => record.Factory is LevelFactory or EnemyWaveFactory or UnitFactory or ControllerFactory
            or UnitActionFactory or UnitStateFactory or SkillFactory or HomeLineFactory or HomeTrainSceneGroupFactory
            or EnemyGroupFactory or EnemyStatusFactory or AdvUnitFactory or MineGroupFactory
            or GuildanceFactory or GuideFactory or StoreFactory or CommodityFactory or SigninFactory))
            foreach (var (list, field) in Block.Of(record.Factory, record.Mod).Fields)
            {
                var names = field.Rows?.Fields.Where(IsNeeded).Select(static column => column.Key).ToArray() ?? [];
                foreach (var row in record.Rows(list))
                    if (names.Length > 0 && !names.Any(name => row.Attribute(name) is not null))
                        faults.Add(record.PlaceOf(row), $"{list}: a row has no {names[0]}");
            }

        // How a foe thinks doesn't say who it is, and there may be no weather.
        static bool IsNeeded(KeyValuePair<string, Field> column) => column.Value.Kind == Enum_System.PropertyType.Factory && column.Key is not ("controllerId" or "weatherId");
    }
}
