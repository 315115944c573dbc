/// <summary>Hard battles that follow one another. Screens read its record alone.</summary>
public class LevelChain(LevelChainCA ca) : Product(ca)
{
    public new LevelChainCA ca => (LevelChainCA)base.ca;
}

/// <summary>Hard battles that follow one another, for one price and one reward.</summary>
public class LevelChainCA : CABase
{
    public FactoryOrder chapterId = new();
    public string index = "";
    public string levelChainName = "";
    public string description = "";
    public int energy;
    public FactoryOrder preconditionId = new();
    public int characterExp;
    public int playerExp;
    public List<LevelDropFVO> firstPassAward = [];
    public List<LevelDropNumFVO> dropNumList = [];
    public List<LevelDropFVO> dropList = [];
    public List<LevelChainListFVO> levelChainList = [];
}

/// <summary>One battle of a chain, and the gifts that are offered after it.</summary>
public class LevelChainListFVO
{
    public FactoryOrder levelId = new();
    public FactoryOrder buffListId = new();
}

/// <summary>How many things may be drawn.</summary>
public class LevelDropNumFVO
{
    public int num;
    public int weight;
}
