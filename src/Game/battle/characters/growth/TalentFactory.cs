/*
 * Registers the talent product and its record as battle data, and describes a skill row by the
 * name of the skill it refers to.
 */
using System.Xml;

/// <summary>The records of talents.</summary>
public class TalentFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "天赋";
    }

    public override void RegMods() => RegMod("基础天赋", typeof(Talent), typeof(TalentCA));

    public string SkillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), "未配置");
}
