/// <summary>The records of the skill cards that a run offers.</summary>
public class AdvSkillCardFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险技能";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvSkillCard", null, typeof(AdvSkillCardCA));
    }
}
