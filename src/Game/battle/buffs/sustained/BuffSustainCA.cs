/// <summary>The record of a lasting buff.</summary>
public class BuffSustainCA : BuffBaseCA
{
    public string iconUrl = "";
    public int durationFrame;

    /// <summary>"CustomData" when the action says how long the buff lasts.</summary>
    public string sourceBase = "";

    public string customDataTagBase = "";
    public FactoryOrder buffTypeFO = new();

    /// <summary>The name of an <see cref="Enum_Buff.OverlayType"/>.</summary>
    public string overlayType = "";

    public List<BuffSustainSourceFVO> sourceList = [];

    /// <summary>The name of an <see cref="Enum_Buff.OverlayTimeType"/>.</summary>
    public string overlayTimeType = "";

    public int level;
    public string levelTag = "";
    public int levelMax;
    public string levelMaxTag = "";
    public FactoryOrder maxLevelBuffId = new();

    /// <summary>Every level adds the same; only the first row of attributes counts then.</summary>
    public bool isSameAttribute;

    public List<BuffDotAttributeChangeFVO> attributeChangeList = [];
    public long baseValue_SN;
    public string baseRateTag = "";
    public List<BuffDotEffectFVO> timeUpEffectList = [];
    public List<BuffDotEffectFVO> dispelEffectList = [];
    public List<BuffEffectFVO> appearEffectList = [];
    public List<BuffSustainLevelEffectFVO> buffEffectByLevel = [];
    public List<BuffEffectFVO> disappearEffectList = [];

    /// <summary>Hits that the buff deals count once for each level.</summary>
    public bool bDamageWithLevel;

    public bool cantBeDispelled;
    public bool bForever;
    public bool bShowLevel;
    public FactoryOrder showLevelInfoId = new();
    public bool isNotRecordDamageAsCard;

    /// <summary>The buff ends with the fight.</summary>
    public bool isDispelFightEnd;

    public override void Init()
    {
        base.Init();
        Sort(attributeChangeList, static (row, other) => row.level < other.level);
        Sort(buffEffectByLevel, static (row, other) => row.level > other.level);
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(iconUrl);
        handler.AddId(maxLevelBuffId);
        AddAll(handler, timeUpEffectList, static row => row.buffId);
        AddAll(handler, dispelEffectList, static row => row.buffId);
        AddAll(handler, appearEffectList, static row => row.effectId);
        foreach (var row in buffEffectByLevel)
        {
            handler.AddId(row.effectIdFirst);
            handler.AddId(row.effectIdSecond);
            handler.AddId(row.effectIdThird);
        }
        AddAll(handler, disappearEffectList, static row => row.effectId);
        handler.AddId(showLevelInfoId);
    }

    protected static void AddAll<T>(PreloadHandler handler, List<T> rows, Func<T, FactoryOrder> reference)
    {
        foreach (var row in rows)
            handler.AddId(reference(row));
    }

    // Recorded battles depend on the order in which rows of one level end up.
    private static void Sort<T>(List<T> rows, Func<T, T, bool> comesBefore)
    {
        for (var index = 0; index < rows.Count; index++)
            for (var other = rows.Count - 1; other > index; other--)
                if (comesBefore(rows[other], rows[index]))
                    (rows[index], rows[other]) = (rows[other], rows[index]);
    }
}
