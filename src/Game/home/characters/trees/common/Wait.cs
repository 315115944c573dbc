namespace Simple.BehaviorTree;

/// <summary>Waits for some real seconds; the game's speed shortens them.</summary>
public class Wait : Aciton
{
    private double beginTime = -1;

    public WaitCA CfgEx => (WaitCA)Cfg;

    protected override void OnPush() => beginTime = Clock.RealNow;

    protected override void OnPop() => beginTime = -1;

    protected override enNodeState OnExecute(enExecute executeType)
    {
        if (beginTime == -1)
        {
            LogError("没有先push再执行，或者是被回收后扔执行");
            return enNodeState.failure;
        }
        return Clock.RealNow - beginTime > GetValue(CfgEx.waitTime) / Clock.Scale ? enNodeState.success : enNodeState.running;
    }
}
