/// <summary>The records of series of hard battles.</summary>
public class LevelChainFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "高难关卡";
    }

    public override void RegMods() => RegMod("高难关卡", typeof(LevelChain), typeof(LevelChainCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "", after: "playerExp");
        schema.Line("掉落");
        LevelFactory.RegReward(schema, nameof(LevelChainCA.firstPassAward), "首通奖励", LevelFactory.Things);
    }
}
