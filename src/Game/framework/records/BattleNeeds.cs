using System.Collections;
using System.Reflection;

namespace R;

/// <summary>Finds in a record's fields what a fight has to load for it.</summary>
internal static class BattleNeeds
{
    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    /// <summary>Names the pieces of content and the other records that a record, or a row of one, refers to.</summary>
    public static void Tell(object holder, PreloadHandler handler)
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
                        Tell(row, handler);
                    break;
            }
    }

    private static FieldInfo[] FieldsOf(Type holder)
    {
        if (!Fields.TryGetValue(holder, out var fields))
            Fields[holder] = fields = [.. CABase.FieldsOf(holder).Values.Where(static field => MayName(field)).OrderBy(static field => field.MetadataToken)];
        return fields;
    }

    private static bool MayName(FieldInfo field) =>
        field.FieldType == typeof(FactoryOrder)
        || field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(List<>) && field.FieldType.GenericTypeArguments[0].IsClass
            && field.FieldType.GenericTypeArguments[0] != typeof(string)
        || field.IsDefined(typeof(PathAttribute), false) || field.IsDefined(typeof(PictureAttribute), false);
}
