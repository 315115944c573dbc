/// <summary>The records of the groups of which a holder has only one buff.</summary>
public class BuffTypeFactory : FactoryBase
{
    internal const string Neutralize = "抵消";
    internal const string Overlay = "覆盖";
    internal const string Coexist = "同时存在";

    internal override bool IsForBattle => true;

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
}
