namespace Simple.BehaviorTree;

/// <summary>Whose movement to show, and how long.</summary>
public class ShowAnimeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
    public Value<bool> isKeep = new(true, enValueRegion.constant);
    public Value<bool> resetFace = new(false, enValueRegion.constant);
}
