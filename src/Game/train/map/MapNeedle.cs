namespace R.MapEvent;

/// <summary>A pin on the world map.</summary>
public class MapNeedle(MapNeedleCA ca) : Product(ca)
{
    public new MapNeedleCA ca => (MapNeedleCA)base.ca;
}

/// <summary>A pin on the world map: its position, its conditions and what it does.</summary>
public class MapNeedleCA : CABase
{
    /// <summary>The object of the map that it is attached to.</summary>
    [Path("插针对象引用|按场景对象的名称")] public string neddleName = "";

    [Property("默认是否显示")] public bool defaultVisible = true;

    /// <summary>Alternatively its position: three numbers.</summary>
    [Property("或者插针位置|有值时覆盖上一项")] public string neddlePos = "";

    [Path("插针图标素材|仅对使用插针位置时生效")] public string neddleUrl = "";
    [Reference("插针触发|点击插针时调用", "MapSessionFactory#MapEventFactory#LogicFactory")] public FactoryOrder triggerOrder = new();
    [Property("插针触发参数|将作为参数传递给插帧事件")] public string triggerArgs = "";
    [Property("单次插针")] public bool justOnce = true;
    [Obsolete, Unexported, Property("是否为子插针")] public bool childNeedle;
    [Obsolete, References<LevelFactory>("关卡检测列表", "关卡", Columns = "id")] public List<MapNeedleConditionInfo> LevelBefore = [];
    [Obsolete, References<ParagraphFactory>("段落检测列表", "段落", Columns = "id")] public List<MapNeedleConditionInfo> ParagraphBefore = [];
    [Obsolete, References<LevelFactory>("前置关卡列表", "关卡", Columns = "id")] public List<MapNeedleConditionInfo> LevelConditions = [];
    [Obsolete, References("拥有任务列表", "任务", "QuestFactory", Columns = "id")] public List<MapNeedleConditionInfo> QuestConditions = [];
    [Obsolete, Property("拥有物品列表", Columns = "id#num")] public List<MapNeedleConditionItemInfo> ItemConditions = [];
    [Obsolete, References<EquipmentFactory>("拥有装备列表", "装备", Columns = "id")] public List<MapNeedleConditionInfo> EquipmentConditions = [];
    [Obsolete, References<UnitFactory>("拥有角色列表", "单位", Columns = "id")] public List<MapNeedleConditionInfo> UnitConditions = [];
    [Obsolete, Property("等级条件")] public int lvCondition;
    [Property("插针奖励列表", Columns = "id#num")] public List<MapNeedleAwardInfo> needleAward = [];
    [Counted] public float neddlePosX, neddlePosY, neddlePosZ;

    public override void Init()
    {
        base.Init();
        if (neddlePos != "")
            (neddlePosX, neddlePosY, neddlePosZ) = (Number(neddlePos, 0), Number(neddlePos, 1), Number(neddlePos, 2));
    }

    /// <summary>One of the numbers between commas; 0 when it can't be parsed.</summary>
    internal static float Number(string text, int index) =>
        text.Split(',') is var parts && index < parts.Length && float.TryParse(parts[index], out var value) ? value : 0;
}
