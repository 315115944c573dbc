namespace Simple.BehaviorTree;

/// <summary>A placeholder for an event; has no effect. No behaviour can name this kind yet.</summary>
public class Event : Conditional
{
    private int _field;

    public EventCA CfgEx => (EventCA)Cfg;

    public int Field { get => _field; set => _field = value; }

    public int FieldRead => _field;
}

/// <summary>The record of a placeholder for an event.</summary>
public class EventCA : ConditionalCA;

/// <summary>Succeeds while an object of the scene is active.</summary>
public class IsActiveSelf : Conditional
{
    public IsActiveSelfCA CfgEx => (IsActiveSelfCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) =>
        GetValue(CfgEx.go) is { } target && Alive(target) && target.ActiveSelf ? enNodeState.success : enNodeState.failure;
}

/// <summary>Asks whether an object is active.</summary>
public class IsActiveSelfCA : ConditionalCA
{
    public ValueSceneObject go = new();
}

/// <summary>Writes a line to the log.</summary>
public class Log : Aciton
{
    public LogCA CfgEx => (LogCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType)
    {
        Engine.Log.Info($"{GetOwner<HomeCharacter>()?.ca.idCN}:{Tree.BehaviorName}:{GetValue(CfgEx.log)}");
        return enNodeState.success;
    }
}

/// <summary>A line for the log.</summary>
public class LogCA : NodeCA
{
    public Value<string> log = new("空", enValueRegion.constant);
}

/// <summary>Waits for some seconds of real time; the game's speed shortens them.</summary>
public class Wait : Aciton
{
    private double _beginTime = -1;

    public WaitCA CfgEx => (WaitCA)Cfg;

    protected override void OnPush() => _beginTime = Clock.RealNow;

    protected override void OnPop() => _beginTime = -1;

    protected override enNodeState OnExecute(enExecute executeType)
    {
        if (_beginTime == -1)
        {
            LogError("没有先push再执行，或者是被回收后扔执行");
            return enNodeState.failure;
        }
        return Clock.RealNow - _beginTime > GetValue(CfgEx.waitTime) / Clock.Scale ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>How long to wait.</summary>
public class WaitCA : NodeCA
{
    public Value<float> waitTime = new(5, enValueRegion.constant);
}
