namespace R.MapEvent;

/// <summary>A pin on the world map.</summary>
public class MapNeedle(MapNeedleCA ca) : Product(ca)
{
    public new MapNeedleCA ca => (MapNeedleCA)base.ca;
}

/// <summary>A pin on the world map: where it stands, what it waits for and what it does.</summary>
public class MapNeedleCA : CABase
{
    /// <summary>The object of the map that it stands on.</summary>
    public string neddleName = "";

    public bool defaultVisible;

    /// <summary>Or its place: three numbers.</summary>
    public string neddlePos = "";

    public float neddlePosX, neddlePosY, neddlePosZ;
    public string neddleUrl = "";
    public FactoryOrder triggerOrder = new();
    public string triggerArgs = "";
    public bool justOnce;
    public bool childNeedle;
    public List<MapNeedleConditionInfo> LevelBefore = [];
    public List<MapNeedleConditionInfo> ParagraphBefore = [];
    public List<MapNeedleConditionInfo> LevelConditions = [];
    public List<MapNeedleConditionInfo> QuestConditions = [];
    public List<MapNeedleConditionItemInfo> ItemConditions = [];
    public List<MapNeedleConditionInfo> EquipmentConditions = [];
    public List<MapNeedleConditionInfo> UnitConditions = [];
    public int lvCondition;
    public List<MapNeedleAwardInfo> needleAward = [];

    public override void Init()
    {
        base.Init();
        if (neddlePos != "")
            (neddlePosX, neddlePosY, neddlePosZ) = (Number(neddlePos, 0), Number(neddlePos, 1), Number(neddlePos, 2));
    }

    /// <summary>One of the numbers between commas; 0 when it is none.</summary>
    internal static float Number(string text, int index) =>
        text.Split(',') is var parts && index < parts.Length && float.TryParse(parts[index], out var value) ? value : 0;
}
