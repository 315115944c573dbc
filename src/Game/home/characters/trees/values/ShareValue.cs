namespace Simple.BehaviorTree;

/// <summary>The current value of a shared variable.</summary>
public abstract class ShareValueBase
{
    public abstract void Reset();
}

/// <summary>A shared value of one type.</summary>
public abstract class ShareValueBase<T> : ShareValueBase
{
    public string name = "";

    private ValueBase<T>? _initVal;

    /// <summary>The declaration with the initial value.</summary>
    public ValueBase<T>? InitVal { get => _initVal; set => _initVal = value; }

    public abstract T? ShareVal { get; set; }

    public override void Reset() => ShareVal = InitVal is null ? default : InitVal.GetVal(null);
}

/// <summary>A shared number, Boolean or string.</summary>
public class ShareValue<T> : ShareValueBase<T>
{
    public T? share;

    public override T? ShareVal { get => share; set => share = value; }
}

/// <summary>A shared reference to a piece of furniture.</summary>
public class ShareValueFurniture : ShareValueBase<HomeFurniture>
{
    public HomeFurniture? r;

    public override HomeFurniture? ShareVal { get => r; set => r = value; }
}

/// <summary>A shared reference to a group.</summary>
public class ShareValueGroup : ShareValueBase<HomeGroup>
{
    public HomeGroup? r;

    public override HomeGroup? ShareVal { get => r; set => r = value; }
}

/// <summary>A shared reference to a character.</summary>
public class ShareValueRole : ShareValueBase<HomeCharacter>
{
    public HomeCharacter? r;

    public override HomeCharacter? ShareVal { get => r; set => r = value; }
}

/// <summary>A shared reference to a coach.</summary>
public class ShareValueRoom : ShareValueBase<RoomVO>
{
    public RoomVO? r;

    public override RoomVO? ShareVal { get => r; set => r = value; }
}

/// <summary>A shared reference to an object of the scenes.</summary>
public class ShareValueSceneObject : ShareValue<SceneObject>;

/// <summary>A shared reference to a cell.</summary>
public class ShareValueTile : ShareValueBase<TileVO>
{
    public TileVO? r;

    public override TileVO? ShareVal { get => r; set => r = value; }
}
