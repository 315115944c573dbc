namespace Simple.BehaviorTree;

/// <summary>Remembers somebody under another name.</summary>
public class SetCharacterValue : Deed<SetCharacterValueCA>
{
    protected override enNodeState Do(SetCharacterValueCA cfg)
    {
        SetValue(cfg.roleB, GetValue(cfg.roleA));
        return enNodeState.success;
    }
}
