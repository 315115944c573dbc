namespace Simple.BehaviorTree;

/// <summary>A declared variable, or a node's reference to one.</summary>
[JsonCanInherit]
public abstract class ValueBase
{
    public static readonly string[] RegionTypeName = ["常量", "树变量", "全局变量"];

    public string name = "";
    public enValueRegion region;
    public enValueType type = enValueType.max;

    private Node? _curNode;

    /// <summary>The node that is reading the value; null at all other times.</summary>
    public Node? CurNode { get => _curNode; protected set => _curNode = value; }
}

/// <summary>A value of one type, with its default.</summary>
public abstract class ValueBase<T> : ValueBase
{
    public abstract T? Val { get; }

    public T? GetVal(Node? node)
    {
        CurNode = node;
        var value = Val;
        CurNode = null;
        return value;
    }

    /// <summary>Logs an unknown enum value, and returns the type's default.</summary>
    protected static T? Unknown(Enum choice)
    {
        Engine.Log.Error($"未知的类型:{choice}");
        return default;
    }
}

/// <summary>A number, Boolean or string.</summary>
public class Value<T> : ValueBase<T>
{
    public T? v;

    public Value()
    {
        if (typeof(T) == typeof(string))
            v = (T)(object)"";
    }

    public Value(T value, enValueRegion region)
    {
        v = value;
        if (ValueMgrCfg.KindOf(GetType()) is { } kind)
        {
            this.region = region;
            type = kind.type;
        }
        else
            Engine.Log.Error($"未知的类型，不能进行创建初始化:{GetType()}");
    }

    public override T? Val => v;
}

/// <summary>A character in the coaches.</summary>
public class ValueCharacter : ValueBase<HomeCharacter>
{
    public static readonly string[] ValueRoleType = ["无", "自己", "目标"];

    public enValueCharacter roleType = enValueCharacter.self;

    public ValueCharacter() { }

    public ValueCharacter(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Character;
    }

    public ValueCharacter(enValueCharacter roleType) : this(enValueRegion.constant) => this.roleType = roleType;

    public bool IsAlwaysNull => region == enValueRegion.constant && roleType == enValueCharacter.none;

    public override HomeCharacter? Val => CurNode is not { } node ? null : roleType switch
    {
        enValueCharacter.none => null,
        enValueCharacter.self => node.GetOwner<HomeCharacter>(),
        enValueCharacter.target => node.GetOwner<HomeCharacter>()?.targetCharacter,
        _ => Unknown(roleType),
    };
}

/// <summary>A piece of furniture; only other nodes can give one.</summary>
public class ValueFurniture : ValueBase<HomeFurniture>
{
    public static readonly string[] ValueTileType = ["无"];

    public enValueFurniture tileType;

    public ValueFurniture() { }

    public ValueFurniture(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Furniture;
    }

    public ValueFurniture(enValueFurniture tileType) : this(enValueRegion.constant) => this.tileType = tileType;

    public override HomeFurniture? Val => CurNode is null || tileType == enValueFurniture.none ? null : Unknown(tileType);
}

/// <summary>A group of characters.</summary>
public class ValueGroup : ValueBase<HomeGroup>
{
    public static readonly string[] ValueRoleType = ["无", "自己"];

    public enValueGroup groupType = enValueGroup.self;

    public ValueGroup() { }

    public ValueGroup(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Group;
    }

    public override HomeGroup? Val => CurNode is not { } node ? null : groupType switch
    {
        enValueGroup.none => null,
        enValueGroup.self => node.GetOwner<HomeGroup>() ?? node.GetOwner<HomeCharacter>()?.groupPart?.group,
        _ => Unknown(groupType),
    };
}

/// <summary>Holds shared values; each is created at its first use.</summary>
public class ValueMgr
{
    private readonly Dictionary<string, ShareValueBase> _values = [];
    private ValueMgrCfg? _cfg;

    public ShareValueBase<T>? GetValue<T>(string name)
    {
        if (_cfg is null)
            return null;
        if (_values.TryGetValue(name, out var known))
        {
            if (known is not ShareValueBase<T>)
                Engine.Log.Error($"行为树变量类型异常，实际类型:{known.GetType()},目标类型:{typeof(ShareValueBase<T>)}");
            return known as ShareValueBase<T>;
        }
        if (_cfg.Get<T>(name) is not { } declared)
        {
            Engine.Log.Error($"行为树找不到变量，是不是名字或者类型不正确:{name}");
            return null;
        }
        var made = ValueMgrCfg.CreateShareValue(declared);
        if (made is not null)
            _values.Add(name, made);
        return made;
    }

    public void SetCfg(ValueMgrCfg cfg) => _cfg = cfg;

    public void Reset()
    {
        foreach (var value in _values.Values)
            value.Reset();
    }

    public void Clear() => _values.Clear();
}

/// <summary>A coach.</summary>
public class ValueRoom : ValueBase<RoomVO>
{
    public static readonly string[] ValueRoomType = ["无", "当前"];

    public enValueRoom roomType = enValueRoom.self;

    public ValueRoom() { }

    public ValueRoom(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Room;
    }

    public ValueRoom(enValueRoom roomType) : this(enValueRegion.constant) => this.roomType = roomType;

    public bool IsAlwaysNull => region == enValueRegion.constant && roomType == enValueRoom.none;

    public override RoomVO? Val => CurNode is not { } node ? null : roomType switch
    {
        enValueRoom.none => null,
        enValueRoom.self => RoomOf(node.GetOwner<HomeCharacter>()),
        _ => Unknown(roomType),
    };

    public static RoomVO? RoomOf(HomeCharacter? character) => character?.curTile is { } tile
        ? Partner.Manager<HomeManager>().GetRoom(tile.roomIdx)
        : null;
}

/// <summary>An object of the loaded scenes, cached after the first search.</summary>
public class ValueSceneObject : ValueBase<SceneObject>
{
    public string path = "";

    private bool _isCached;
    private SceneObject? _found;

    public ValueSceneObject() => type = enValueType.SceneObject;

    public override SceneObject? Val
    {
        get
        {
            // The record outlives the scene: an object that has gone is looked up anew.
            if (_isCached && (_found is null || Alive(_found)))
                return _found;
            _isCached = true;
            _found = path == "" ? null : World.Find(path);
            if (_found is null && path != "")
                Engine.Log.Info($"行为树找不到游戏对象值里设定的游戏对象，请确定场景里有这个游戏对象:{path}");
            return _found;
        }
    }
}

/// <summary>A cell of a coach.</summary>
public class ValueTile : ValueBase<TileVO>
{
    public static readonly string[] ValueTileType = ["无", "出口"];

    public enValueTile tileType;

    public ValueTile() { }

    public ValueTile(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Tile;
    }

    public ValueTile(enValueTile tileType) : this(enValueRegion.constant) => this.tileType = tileType;

    public override TileVO? Val => CurNode is not { } node ? null : tileType switch
    {
        enValueTile.none => null,
        enValueTile.outdoor => node.GetOwner<TileVO>(),
        _ => Unknown(tileType),
    };
}
