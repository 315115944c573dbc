/// <summary>A branch that is shown once a battle of the main line has been won.</summary>
public class SubLevelFVO
{
    [Reference<LevelFactory>("前置关卡|通过该关卡才显示当前支线")] public FactoryOrder mainLevelId = new();
    [Property("起始铁轨名")] public string nodeName = "";
}
