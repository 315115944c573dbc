namespace Simple.BehaviorTree;

/// <summary>Works out a value and stores it.</summary>
public abstract class Calculation<TRecord, T> : Aciton where TRecord : CalculationCA<T>
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract T? Result(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType)
    {
        SetValue(CfgEx.ret, Result(CfgEx));
        return enNodeState.success;
    }
}
