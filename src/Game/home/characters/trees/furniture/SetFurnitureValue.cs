namespace Simple.BehaviorTree;

/// <summary>Remembers furniture under another name.</summary>
public class SetFurnitureValue : Deed<SetFurnitureValueCA>
{
    protected override enNodeState Do(SetFurnitureValueCA cfg)
    {
        SetValue(cfg.furnitureB, GetValue(cfg.furnitureA));
        return enNodeState.success;
    }
}
