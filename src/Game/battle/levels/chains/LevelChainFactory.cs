/// <summary>The records of hard battles that follow one another.</summary>
public class LevelChainFactory : FactoryBase
{
    private const string Items = "ItemFactory#SourceMaterialFactory#EquipmentFactory#ListFactory";

    public override void Init()
    {
        base.Init();
        nameCN = "高难关卡";
    }

    public override void RegMods() => RegMod("高难关卡", typeof(LevelChain), typeof(LevelChainCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Line("掉落");
        schema.List<LevelDropFVO>("firstPassAward", "首通奖励", summary: RowText.Reward);
        schema.Reference("itemId", "物品id", Items);
        schema.Whole("num", "数量", "0");
        schema.End();
        schema.List<LevelDropNumFVO>("dropNumList", "掉落数量", "num#weight");
        schema.Whole("num", "数量", "0");
        schema.Whole("weight", "权重", "0");
        schema.End();
        schema.List<LevelDropFVO>("dropList", "掉落列表", summary: _ => RowText.Empty);
        schema.Reference("itemId", "物品id", Items);
        schema.Whole("num", "数量", "0");
        schema.Whole("weight", "权重", "0");
        schema.Flag("isUnique", "唯一掉落", "False");
        schema.End();
    }
}
