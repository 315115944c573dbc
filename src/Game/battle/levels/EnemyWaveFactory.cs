/// <summary>The records of waves of foes.</summary>
public class EnemyWaveFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "关卡敌人波次";
    }

    public override void RegMods() => RegMod("基础波次", typeof(EnemyWave), typeof(EnemyWaveCA));
}
