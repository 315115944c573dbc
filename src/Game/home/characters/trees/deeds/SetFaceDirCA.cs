namespace Simple.BehaviorTree;

/// <summary>Who turns, and where to.</summary>
public class SetFaceDirCA : NodeCA
{
    public static readonly string[] changeTypeName = ["←", "→", "转身"];

    public ValueCharacter role = new(enValueRegion.tree);
    public enFaceChange changeType;
}
