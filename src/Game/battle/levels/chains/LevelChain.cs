/// <summary>A series of hard battles. Screens only use its record.</summary>
public class LevelChain(LevelChainCA ca) : Product(ca)
{
    public new LevelChainCA ca => (LevelChainCA)base.ca;
}

/// <summary>The record of a series of hard battles, with one price and one reward.</summary>
public class LevelChainCA : CABase
{
    [Translated("关卡标题")] public string levelChainName = "";
    [Obsolete, Translated("关卡编号")] public string index = "";
    [Translated("关卡描述")] public string description = "";
    [Obsolete, Reference<ChapterFactory>("所在章节id")] public FactoryOrder chapterId = new();
    [Obsolete, Reference<ItemFactory>("前置道具id")] public FactoryOrder preconditionId = new();
    [Obsolete, Property("消耗体力")] public int energy;
    [Property("关卡列表", Columns = "levelId")] public List<LevelChainListFVO> levelChainList = [];

    [Heading("经验")]
    [Obsolete, Property("角色经验")] public int characterExp;

    [Obsolete, Property("玩家经验")] public int playerExp;
    [ByFactory] public List<LevelDropFVO> firstPassAward = [];
    [Obsolete, Property("掉落数量", Columns = "num#weight")] public List<LevelDropNumFVO> dropNumList = [];

    [Summary(typeof(RowText), nameof(RowText.None))]
    [Obsolete, Property("掉落列表")] public List<LevelDropFVO> dropList = [];
}

/// <summary>One battle of a series, and the gifts that are offered after it.</summary>
public class LevelChainListFVO
{
    [Reference<LevelFactory>("关卡id")] public FactoryOrder levelId = new();
    [Reference<ListFactory>("宝箱buff表Id")] public FactoryOrder buffListId = new();
}

/// <summary>The number of rewards that may be drawn.</summary>
public class LevelDropNumFVO
{
    [Property("数量")] public int num;
    [Property("权重")] public int weight;
}
