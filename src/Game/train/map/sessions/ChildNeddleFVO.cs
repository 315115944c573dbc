namespace R.MapEvent;

/// <summary>A pin of a view.</summary>
public class ChildNeddleFVO
{
    [RegisteredByScripts] public string neddleName = "";
    [RegisteredByScripts] public string neddleUrl = "";
    [RegisteredByScripts] public FactoryOrder triggerOrder = new();
    [RegisteredByScripts] public string triggerArgs = "";
    [RegisteredByScripts] public string neddlePos = "";
    [RegisteredByScripts] public float neddlePosX, neddlePosY, neddlePosZ;
    [RegisteredByScripts] public List<MapNeedleConditionInfo> conditionList = [];
}
