namespace Simple.BehaviorTree;

/// <summary>A value as it is now, for all who share it.</summary>
public abstract class ShareValueBase
{
    public abstract void Reset();
}

/// <summary>A shared value of one kind.</summary>
public abstract class ShareValueBase<T> : ShareValueBase
{
    public string name = "";

    private ValueBase<T>? _initVal;

    /// <summary>The declaration that says how it begins.</summary>
    public ValueBase<T>? InitVal { get => _initVal; set => _initVal = value; }

    public abstract T? ShareVal { get; set; }

    public override void Reset() => ShareVal = InitVal is null ? default : InitVal.GetVal(null);
}

/// <summary>A shared number, flag or text.</summary>
public class ShareValue<T> : ShareValueBase<T>
{
    public T? share;

    public override T? ShareVal { get => share; set => share = value; }
}

/// <summary>A piece of furniture that several nodes mean.</summary>
public class ShareValueFurniture : ShareValueBase<HomeFurniture>
{
    public HomeFurniture? r;

    public override HomeFurniture? ShareVal { get => r; set => r = value; }
}

/// <summary>A group that several nodes mean.</summary>
public class ShareValueGroup : ShareValueBase<HomeGroup>
{
    public HomeGroup? r;

    public override HomeGroup? ShareVal { get => r; set => r = value; }
}

/// <summary>A character that several nodes mean.</summary>
public class ShareValueRole : ShareValueBase<HomeCharacter>
{
    public HomeCharacter? r;

    public override HomeCharacter? ShareVal { get => r; set => r = value; }
}

/// <summary>A coach that several nodes mean.</summary>
public class ShareValueRoom : ShareValueBase<RoomVO>
{
    public RoomVO? r;

    public override RoomVO? ShareVal { get => r; set => r = value; }
}

/// <summary>A shared object of the scenes.</summary>
public class ShareValueSceneObject : ShareValue<SceneObject>;

/// <summary>A cell that several nodes mean.</summary>
public class ShareValueTile : ShareValueBase<TileVO>
{
    public TileVO? r;

    public override TileVO? ShareVal { get => r; set => r = value; }
}
