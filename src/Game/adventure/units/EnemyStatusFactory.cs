namespace tarn.home;

/// <summary>The records of the phases that the arena's foes go through.</summary>
public class EnemyStatusFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险阶段";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyStatus", null, typeof(EnemyStatusCA));
    }
}
