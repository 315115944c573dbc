using System.Collections;
using System.Reflection;
using Authoring.Build;
using Authoring.Config;
using R;

namespace Authoring.Check;

/// <summary>Loads every record of every factory as the game does, from both forms of the data, and follows every reference.</summary>
public static class RecordCheck
{
    public static void Run(ContentFolder content, string dataFolder, Faults faults)
    {
        foreach (var dataType in new[] { "xml", "bin" })
        {
            using var factories = new GameFactories(content, dataFolder, dataType);
            foreach (var factory in factories.All.ToArray())
                faults.Try($"{factory.alias}.{dataType}", () => CheckAll(content, factories, factory, $"{factory.alias}.{dataType}", faults));
        }
    }

    private static void CheckAll(ContentFolder content, GameFactories factories, FactoryBase factory, string file, Faults faults)
    {
        foreach (var id in factory.GetFactoryData().dataDic.Keys)
            faults.Try($"{file}: {id}", () =>
            {
                var record = factory.GetCA(id, false) ?? throw new InvalidDataException("its kind is unknown");
                foreach (var property in record.modVO!.propertyList)
                    if (property.isPrimary && property.name != "")
                        Follow(factories, record.GetValue(property.name), $"{file}: {record.DebugName()} {property.name}", faults);
                if (record is ParagraphScriptCA story)
                    StoryCheck.Run(content, story, faults);
            });
    }

    private static void Follow(GameFactories factories, object? value, string place, Faults faults)
    {
        switch (value)
        {
            case FactoryOrder { id: > 0 } order:
                if (factories.Find(order.factoryName) is not { } target || !target.GetFactoryData().dataDic.ContainsKey(order.id))
                    faults.Add(place, $"there is no record {order.id}");
                break;
            case IDictionary<string, object?> map:
                foreach (var (key, inner) in map)
                    Follow(factories, inner, $"{place}.{key}", faults);
                break;
            case IList list:
                for (var index = 0; index < list.Count; index++)
                    Follow(factories, list[index], $"{place}[{index}]", faults);
                break;
            case TreeNodeBase node:
                FollowFields(factories, node, place, faults);
                break;
            case not null when value.GetType().IsClass && value is not (string or FactoryOrder):
                FollowFields(factories, value, place, faults);
                break;
        }
    }

    private static void FollowFields(GameFactories factories, object row, string place, Faults faults)
    {
        foreach (var field in row.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
            // Following a node's parent would never end.
            if (field.Name != "parent")
                Follow(factories, field.GetValue(row), $"{place}.{field.Name}", faults);
    }
}
