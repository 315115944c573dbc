namespace Simple.BehaviorTree;

/// <summary>Somebody to remember, perhaps only as long as there is nobody yet.</summary>
public class SetRoleCfg : ConditionalCA
{
    public ValueCharacter find = new(enValueCharacter.none);
    public ValueCharacter targetVal = new(enValueRegion.tree);
    public Value<bool> notRefindIfExist = new(false, enValueRegion.constant);
}
