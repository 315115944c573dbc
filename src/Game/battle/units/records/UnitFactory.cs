/*
 * Registers the kinds of units and ties each to the class that acts in battle and the class of its
 * record. Init sets the factory's name and pool limits, RegMods the kinds, and RegProperties, in
 * the other half of this partial class, the fields that the editor offers for them. The mod names
 * declared here are shared by both halves. The remaining methods work on the XML of a record: one
 * keeps two cost fields in step, and the others turn a row of a list into a short text.
 */
using System.Xml;

/// <summary>The records of units: the crew, foes and summoned helpers.</summary>
public partial class UnitFactory : FactoryBase
{
    /// <summary>
    /// These texts are the names under which RegMods registers the mods, and the other half of the
    /// class joins them into groups. Unset is the exception: it is only shown when a row has no
    /// value.
    /// </summary>
    private const string Basic = "基础单位";
    private const string Crew = "玩家角色";
    private const string Foe = "敌方角色";
    private const string Called = "召唤物";
    private const string System = "系统单位";
    private const string Unset = "未配置";

    public override void Init()
    {
        base.Init();
        nameCN = "单位";
        // Set after base.Init so that these limits are the ones that stay.
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(Unit), typeof(UnitCA));
        // Crew and foes use the same two classes, so only the mod's name tells them apart. A
        // change to Player or PlayerCA affects both.
        RegMod(Crew, typeof(Player), typeof(PlayerCA));
        RegMod(Foe, typeof(Player), typeof(PlayerCA));
        RegMod(Called, typeof(Summon), typeof(SummonCA));
        RegMod(System, typeof(SysUnit), typeof(SysUnitCA));
    }

    /// <summary>Keeps what is restored in a frame in step with what the editor shows for a second.</summary>
    public void OnCostRestoreEdit(XmlElement item)
    {
        // The division is between whole numbers and drops the remainder: 100 for a second at 30
        // frames gives 3 for a frame, which adds up to 90. With a frame rate of 0 the result is 0
        // instead of an exception. If the text isn't a whole number or the frame element is
        // missing, nothing is written.
        var fps = GameSetting.Instance.fps;
        if (long.TryParse(item["costRestore_SN"]?.InnerText, out var second_SN) && item["costRestorePerFrame_SN"] is { } frame)
            frame.InnerText = (fps == 0 ? 0 : second_SN / fps).ToString();
    }

    /// <summary>
    /// Passes no text for an unset tag, unlike the methods for skills, skins and talents below.
    /// </summary>
    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string skillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), Unset);

    /// <summary>
    /// Rows of passive skills also keep their skill under skillId, so the same lookup serves them.
    /// </summary>
    public string PassiveSkillShowDetail(XmlElement row) => skillShowDetail(row);

    public string SkinShowDetail(XmlElement row) => RecordText.NameOf(row, "unitViewId", nameof(UnitViewFactory), Unset);

    public string BreakthroughShowDetail(XmlElement row) => RecordText.NameOf(row, "breakthroughId", nameof(BreakthroughFactory), Unset);

    public string TalentShowDetail(XmlElement row) => RecordText.NameOf(row, "talentId", nameof(TalentFactory), Unset);

    public string AwakeShowDetail(XmlElement row) => RecordText.NameOf(row, "awakeId", nameof(AwakeFactory), Unset);

    public string EquipmentSlotShowDetail(XmlElement row) => row["equipmentType"]?.InnerText ?? Unset;

    public string RewardShowDetail(XmlElement row)
    {
        // The id may be an attribute or a child element. A non-empty attribute wins, and if both
        // are missing the id becomes empty and the row shows as unset.
        var id = row.GetAttribute("id") is { Length: > 0 } attribute ? attribute : row["id"]?.InnerText ?? "";
        // A row with num 3 reads as 3*name. Without a num element the part before the star is
        // empty.
        return id == "" ? Unset : $"{row["num"]?.InnerText}*{RecordText.NameOf(id, nameof(SourceMaterialFactory))}";
    }
}
