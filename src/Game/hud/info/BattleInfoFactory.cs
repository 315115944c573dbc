/// <summary>The records of the numbers, words and names of buffs that float over a battle.</summary>
public class BattleInfoFactory : FactoryBase
{
    private const string Word = "文字信息";
    private const string Number = "伤害数字";
    private const string Combo = "连击数字";
    private const string Tag = "效果标签";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "战斗信息";
        _memoryPoolCapacityEach = 50;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Word, typeof(BattleInfoText), typeof(BattleInfoTextCA));
        RegMod(Number, typeof(BattleInfoNumber), typeof(BattleInfoNumberCA));
        RegMod(Combo, typeof(BattleInfoComboNumber), typeof(BattleInfoComboNumberCA));
        RegMod(Tag, typeof(BattleTag), typeof(BattleTagCA));
    }
}
