namespace Simple.BehaviorTree;

public partial class ValueMgrCfg
{
    public static readonly string[] ValueTypeName =
        ["整数", "浮点数", "布尔", "字符串", "Vector3", "游戏对象", "角色", "地块", "家具", "群体", "车厢"];

    private static readonly ValueType[] Kinds =
    [
        new(typeof(Value<float>), typeof(ShareValue<float>), enValueType.Float),
        new(typeof(Value<int>), typeof(ShareValue<int>), enValueType.Int),
        new(typeof(Value<bool>), typeof(ShareValue<bool>), enValueType.Bool),
        new(typeof(Value<string>), typeof(ShareValue<string>), enValueType.String),
        new(typeof(Value<Vector3>), typeof(ShareValue<Vector3>), enValueType.Vector3),
        new(typeof(ValueSceneObject), typeof(ShareValueSceneObject), enValueType.SceneObject),
        new(typeof(ValueCharacter), typeof(ShareValueRole), enValueType.Character),
        new(typeof(ValueTile), typeof(ShareValueTile), enValueType.Tile),
        new(typeof(ValueFurniture), typeof(ShareValueFurniture), enValueType.Furniture),
        new(typeof(ValueGroup), typeof(ShareValueGroup), enValueType.Group),
        new(typeof(ValueRoom), typeof(ShareValueRoom), enValueType.Room),
    ];

    private static readonly Dictionary<enValueType, ValueType> KindsByType = Kinds.ToDictionary(kind => kind.type);
    private static readonly Dictionary<Type, ValueType> KindsByClass = Kinds.ToDictionary(kind => kind.value);

    public static ValueType? KindOf(Type holder) => KindsByClass.GetValueOrDefault(holder);

    public static ValueBase? CreateValue(enValueType type)
    {
        if (!KindsByType.TryGetValue(type, out var kind))
        {
            Engine.Log.Error($"未知的类型，不能创建:{type}");
            return null;
        }
        var value = (ValueBase)Activator.CreateInstance(kind.value)!;
        value.type = type;
        return value;
    }

    public static ShareValueBase<T>? CreateShareValue<T>(ValueBase<T> holder)
    {
        if (!KindsByType.TryGetValue(holder.type, out var kind))
        {
            Engine.Log.Error($"未知的类型，不能创建:{holder.type}");
            return null;
        }
        if (Activator.CreateInstance(kind.shareValue) is not ShareValueBase<T> shared)
        {
            Engine.Log.Error($"行为树创建共享变量时类型异常，变量类型:{holder.GetType()},共享变量类型:{typeof(ShareValueBase<T>)}");
            return null;
        }
        shared.name = holder.name;
        shared.InitVal = holder;
        shared.Reset();
        return shared;
    }
}
