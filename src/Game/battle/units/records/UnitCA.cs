/// <summary>The record of a unit.</summary>
public class UnitCA : CABase
{
    public string name = "";
    public string EnglishName = "";
    public bool isNeutral;
    public FactoryOrder viewId = new();
    public FactoryOrder controllerId = new();
    public List<BulletControllerFVO> bulletControllerList = [];
    public bool isBoss;
    public List<UnitPassiveSkillFVO> passiveSkillList = [];
    public bool isFly;
    /// <summary>
    /// The labels in UnitFactory.RegControl say that this and the next two fields count only for
    /// units with isFly.
    /// </summary>
    public long originFlyYSN;
    public long randomOffsetFlyYSN;
    public bool flyOnStraight;
    public long hp_SN;
    public long def_SN;
    public long atk_SN;
    public long crit_SN;
    public long critDMG_SN;
    /// <summary>
    /// Read when the record is constructed, so GameSetting.Instance has to be available before the
    /// first UnitCA is made.
    /// </summary>
    public long atkSpeed_SN = GameSetting.Instance.atkSpeedOrigin_SN;
    public long block_SN;
    public long blockRate_SN;
    public long luck_SN;
    public bool isUseCustomCostRestore;
    /// <summary>
    /// UnitFactory.OnCostRestoreEdit writes this value in the record whenever the amount for a
    /// second is edited.
    /// </summary>
    public long costRestorePerFrame_SN;

    /// <summary>The same for a second; only the editor reads it.</summary>
    public long costRestore_SN;

    /// <summary>0 and 1 stand in front, 2 in the middle, 3 at the back.</summary>
    public int line;

    /// <summary>
    /// Orders units that share the same line.
    /// </summary>
    public int subLine;
    public FactoryOrder actionStandID = new();
    public FactoryOrder actionMoveID = new();
    public FactoryOrder actionAttackedID = new();
    public FactoryOrder actionAttackedBackID = new();
    public FactoryOrder actionStunID = new();
    public FactoryOrder actionDeadID = new();
    public FactoryOrder actionKnockUpID = new();
    public FactoryOrder actionVictoryID = new();
    /// <summary>
    /// By the labels in RegImmunities, this one keeps off both the aim and the area effects of
    /// enemies, while allies can still hit the unit. The two flags after it only stop allies or
    /// enemies from choosing the unit as a target, and area effects still reach it.
    /// </summary>
    public bool isCantBeHit;
    public bool isImmuneAlly;
    public bool isImmuneEnemy;
    public List<UnitTagFVO> tagList = [];
    public long hitPointX_SN;
    public long hitPointY_SN;
    /// <summary>
    /// The area is kept as a centre and half sizes. A centre X of 20 with a half width of 50 spans
    /// from -30 to 70.
    /// </summary>
    public long hitAreaX_SN;
    public long hitAreaY_SN;
    public long hitAreaHalfWidth_SN;
    public long hitAreaHalfHeight_SN;
    public bool isDeadNotDisappear;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // Derived records call this method first and then add their own ids. Ids are passed on
        // without a check, even when the record leaves them unset.
        handler.AddId(viewId);
        handler.AddId(controllerId);
        foreach (var row in bulletControllerList)
            handler.AddId(row.controllerId);
        foreach (var row in passiveSkillList)
            handler.AddId(row.skillId);
        // A basic action added to this class needs a line here and a reference in
        // UnitFactory.RegActions as well as its field.
        handler.AddId(actionStandID);
        handler.AddId(actionMoveID);
        handler.AddId(actionAttackedID);
        handler.AddId(actionAttackedBackID);
        handler.AddId(actionStunID);
        handler.AddId(actionDeadID);
        handler.AddId(actionKnockUpID);
        handler.AddId(actionVictoryID);
    }
}
