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
