/// <summary>The records of what coaches carry against foes.</summary>
public class HomeWeaponFactory : FactoryBase
{
    private const string Ram = "车厢撞角";

    public override void Init()
    {
        base.Init();
        nameCN = "车厢武器";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("车厢武器", typeof(HomeWeapon), typeof(HomeWeaponCA));
        RegMod(Ram, typeof(HomeStrike), typeof(HomeStrikeCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, "", isExported: false).Word("cannonModel", "炮台模型路径");
        var ram = new ModSchema(this, Ram);
        ram.Whole("hp", "撞角耐久", "0");
        ram.Whole("power", "撞角撞击力", "0");
        ram.Whole("hpLoss", "每次撞击损失耐久", "0");
        ram.Whole("fixCoin", "维修所需金币", "0");
        ram.List<StrikeTagFVO>("hitEventType", "可撞击敌人类型", "id");
        ram.Reference("id", "标签", "TagFactory");
        ram.End();
    }
}
