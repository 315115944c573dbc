using System.Collections;
using System.Reflection;

namespace R;

/// <summary>Finds the resources and records that a battle must load for a record.</summary>
internal static class BattleNeeds
{
    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    /// <summary>Adds everything to which the fields of a record, or of a row in it, refer.</summary>
    public static void Add(object holder, PreloadHandler handler)
    {
        foreach (var field in FieldsOf(holder.GetType()))
            switch (field.GetValue(holder))
            {
                case string path:
                    handler.AddRes(path);
                    break;
                case FactoryOrder { id: > 0 } order when order.factory.IsForBattle:
                    handler.AddId(order);
                    break;
                case IList rows:
                    foreach (var row in rows)
                        Add(row, handler);
                    break;
            }
    }

    private static FieldInfo[] FieldsOf(Type holder)
    {
        if (!Fields.TryGetValue(holder, out var fields))
            Fields[holder] = fields = [.. CABase.FieldsOf(holder).Values.Where(IsForBattle)];
        return fields;
    }

    private static bool IsForBattle(FieldInfo field) =>
        !field.IsDefined(typeof(ObsoleteAttribute))
        && (field.GetCustomAttribute<ForBattleAttribute>()?.IsForBattle
            ?? (field.FieldType == typeof(string) ? field.IsDefined(typeof(PathAttribute)) || field.IsDefined(typeof(PictureAttribute)) : field.FieldType.IsClass));
}
