namespace Simple.BehaviorTree;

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
