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
        schema.Translated("levelChainName", "关卡标题");
        schema.Translated("index", "关卡编号");
        schema.Translated("description", "关卡描述");
        schema.Reference("chapterId", "所在章节id", "ChapterFactory");
        schema.Reference("preconditionId", "前置道具id", "ItemFactory");
        schema.Whole("energy", "消耗体力", "0");
        schema.List<LevelChainListFVO>("levelChainList", "关卡列表", "levelId");
        schema.Reference("levelId", "关卡id", "LevelFactory");
        schema.Reference("buffListId", "宝箱buff表Id", "ListFactory");
        schema.End();
        schema.Line("经验");
        schema.Whole("characterExp", "角色经验", "0");
        schema.Whole("playerExp", "玩家经验", "0");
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
