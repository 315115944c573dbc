using System.Xml;

/// <summary>
/// The records of units: the crew, foes and summoned helpers. Units aren't pooled: queued actions, cards and bullets may still refer to a
/// dead one, and would hit the unit that reuses its object.
/// </summary>
public class UnitFactory : FactoryBase
{
    internal const string Crew = "玩家角色";
    internal const string Foe = "敌方角色";
    internal const string Plain = $"{Basic},{Called}";
    internal const string Fighters = $"{Plain},{Characters}";
    internal const string Placed = $"{Plain},{Crew},{System}";

    private const string Characters = $"{Crew},{Foe}";
    private const string Basic = "基础单位";
    private const string Called = "召唤物";
    private const string System = "系统单位";
    private const string Unset = "未配置";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "单位";
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(Unit), typeof(UnitCA));
        RegMod(Crew, typeof(Player), typeof(PlayerCA));
        RegMod(Foe, typeof(Player), typeof(PlayerCA));
        RegMod(Called, typeof(Summon), typeof(SummonCA));
        RegMod(System, typeof(SysUnit), typeof(SysUnitCA));
    }

    public override void RegProperties()
    {
        RegIdentity();
        // Only scripts read it.
        new ModSchema(this, "", isExported: false).Reference("sideId", "阵营id", nameof(TagFactory), "阵营");
        RegFields();
        GetMod(Basic)!.GetPrimaryPropertyVO("costRestore_SN")!.SetOnEdit(OnCostRestoreEdit);
        RegCards(new ModSchema(this, Characters, after: nameof(PlayerCA.quality)));
        // Every kind has this heading, but only characters have properties below it.
        const string doubles = "重复获得角色转化材料";
        new ModSchema(this, $"{Plain},{System}", isExported: false, after: "costRestore_SN").Line(doubles);
        new ModSchema(this, Characters, isExported: false, after: nameof(PlayerCA.talentList)).Line(doubles);
    }

    /// <summary>Updates the regeneration per frame when the one per second is edited.</summary>
    public void OnCostRestoreEdit(XmlElement item)
    {
        var fps = GameSetting.Instance.fps;
        if (long.TryParse(item["costRestore_SN"]?.InnerText, out var second_SN) && item["costRestorePerFrame_SN"] is { } frame)
            frame.InnerText = (fps == 0 ? 0 : second_SN / fps).ToString();
    }

    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string skillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), Unset);

    public string PassiveSkillShowDetail(XmlElement row) => skillShowDetail(row);

    public string SkinShowDetail(XmlElement row) => RecordText.NameOf(row, "unitViewId", nameof(UnitViewFactory), Unset);

    public string BreakthroughShowDetail(XmlElement row) => RecordText.NameOf(row, "breakthroughId", nameof(BreakthroughFactory), Unset);

    public string TalentShowDetail(XmlElement row) => RecordText.NameOf(row, "talentId", nameof(TalentFactory), Unset);

    public string AwakeShowDetail(XmlElement row) => RecordText.NameOf(row, "awakeId", nameof(AwakeFactory), Unset);

    public string EquipmentSlotShowDetail(XmlElement row) => row["equipmentType"]?.InnerText ?? Unset;

    public string RewardShowDetail(XmlElement row)
    {
        var id = row.GetAttribute("id") is { Length: > 0 } attribute ? attribute : row["id"]?.InnerText ?? "";
        return id == "" ? Unset : $"{row["num"]?.InnerText}*{RecordText.NameOf(id, nameof(SourceMaterialFactory))}";
    }

    private static void RegCards(ModSchema schema)
    {
        schema.List<UnitCardFVO>("allSkillList", "全卡列表|包含衍生卡，角色详情需要使用", "skillId#isDerivative");
        schema.Reference("skillId", "技能", nameof(SkillFactory));
        schema.Flag("isDerivative", "衍生卡");
        schema.End();
        schema.List<UnitCardFVO>("skillList", "卡牌数量列表|顺序和潜能中技能顺序相同", "skillId#num");
        schema.Reference("skillId", "技能", nameof(SkillFactory));
        schema.Whole("num", "数量", "1");
        schema.End();
    }
}
