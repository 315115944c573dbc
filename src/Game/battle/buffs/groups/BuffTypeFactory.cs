/// <summary>The groups in which buffs compete for one place on their holder.</summary>
public class BuffTypeFactory : FactoryBase
{
    private const string Neutralize = "抵消";
    private const string Overlay = "覆盖";
    private const string Coexist = "同时存在";

    public override void Init()
    {
        base.Init();
        nameCN = "Buff类型";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Neutralize, typeof(BuffTypeNeutralize), typeof(BuffTypeNeutralizeCA));
        RegMod(Overlay, typeof(BuffTypeOverlay), typeof(BuffTypeOverlayCA));
        RegMod(Coexist, typeof(BuffTypeCoexist), typeof(BuffTypeCoexistCA));
    }

    public override void RegProperties()
    {
        RegIdentity();
        var neutralize = new ModSchema(this, Neutralize);
        neutralize.Line("不同的Buff互相抵消层数，留下层数高的，不操作持续时间。", "lineA");
        neutralize.Line("相同Buff叠层，相互覆盖持续时间。", "lineB");
        new ModSchema(this, Overlay).Line("互相覆盖，同时只存在一个，覆盖持续时间。");
        new ModSchema(this, Coexist).Line("不覆盖，所有Buff同时存在，不支持Buff类型检索");
        RegFields();
    }
}
