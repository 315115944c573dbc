/// <summary>The records of the weapons of the arena's foes.</summary>
public class EnemyWeaponFactory : FactoryBase
{
    private const string Placing = "指定位置生成武器模型", Summoning = "指定位置召唤单位模型", Firing = "基础发射武器模型";
    private const string Spinning = "持续范围攻击武器模型", Striking = "近战武器模型";

    public override void Init()
    {
        base.Init();
        nameCN = "大冒险敌人武器";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyWeapon", typeof(EnemyNormalWeapon), typeof(EnemyWeaponCA));
        RegMod(Placing, typeof(EnemyPostionWeapon), typeof(EnemyPostionWeaponCA));
        RegMod(Summoning, typeof(EnemySummonWeapon), typeof(EnemySummonWeaponCA));
        RegMod(Firing, typeof(EnemyNormalWeapon), typeof(EnemyNormalWeaponCA));
        RegMod(Spinning, typeof(EnemyLoopRangeWeapon), typeof(EnemyLoopRangeWeaponCA));
        RegMod(Striking, typeof(EnemyMeetleWeapon), typeof(EnemyMeetleWeaponCA));
    }
}
