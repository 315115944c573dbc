namespace R.MapEvent;

/// <summary>A pin of a view.</summary>
public class ChildNeddleFVO
{
    public string neddleName = "";
    public string neddleUrl = "";
    public FactoryOrder triggerOrder = new();
    public string triggerArgs = "";
    public string neddlePos = "";
    public float neddlePosX, neddlePosY, neddlePosZ;
    public List<MapNeedleConditionInfo> conditionList = [];
}
