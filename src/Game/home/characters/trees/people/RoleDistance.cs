namespace Simple.BehaviorTree;

/// <summary>Measures in cells how far apart two are.</summary>
public class RoleDistance : Deed<RoleDistanceCA>
{
    protected override enNodeState Do(RoleDistanceCA cfg)
    {
        var one = GetValue(cfg.v1);
        var other = GetValue(cfg.v2);
        SetValue(cfg.ret, one is null || other is null ? 0 : Vector2.Distance(one.GetPos(), other.GetPos()));
        return Tell(one is not null && other is not null);
    }
}
