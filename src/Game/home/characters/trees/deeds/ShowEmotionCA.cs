namespace Simple.BehaviorTree;

/// <summary>A feeling to show.</summary>
public class ShowEmotionCA : NodeCA
{
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
}
