namespace R.MapEvent;

/// <summary>The records of views of the world map.</summary>
public class MapSessionFactory : FactoryBase
{
    /// <summary>The action of the back button.</summary>
    public enum Enum_leaveAction
    {
        /// <summary>Returns to the previous view.</summary>
        POP,
        RETURN_TO_WORLD,
        NONE,

        /// <summary>Returns to the previous view without a camera movement.</summary>
        DIRECT_POP,
    }

    public override void Init()
    {
        base.Init();
        nameCN = "场景会话";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("大世界场景", typeof(WorldMapSession), typeof(MapSessionCA));
        RegMod("空场景", typeof(MapSessionBase), typeof(MapSessionCA));
    }
}
