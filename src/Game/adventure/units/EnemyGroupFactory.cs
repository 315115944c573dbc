/// <summary>The records of groups of foes in the arena.</summary>
public class EnemyGroupFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险刷敌";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyGroup", typeof(EnemyGroup), typeof(EnemyGroupCA));
    }
}
