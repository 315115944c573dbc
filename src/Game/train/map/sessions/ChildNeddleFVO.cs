namespace R.MapEvent;

/// <summary>A pin of a view.</summary>
public class ChildNeddleFVO
{
    [ByScripts] public string neddleName = "";
    [ByScripts] public string neddleUrl = "";
    [ByScripts] public FactoryOrder triggerOrder = new();
    [ByScripts] public string triggerArgs = "";
    [ByScripts] public string neddlePos = "";
    [ByScripts] public float neddlePosX, neddlePosY, neddlePosZ;
    [ByScripts] public List<MapNeedleConditionInfo> conditionList = [];
}
