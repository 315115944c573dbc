namespace Simple.BehaviorTree;

/// <summary>A node that does something.</summary>
public abstract class Aciton : Node;

/// <summary>A node that decides which of its children run.</summary>
public abstract class Composite : ParentNode;

/// <summary>A node that changes its child's result.</summary>
public abstract class Decorator : ParentNode;

/// <summary>The record of a node with a single child.</summary>
public class DecoratorCA : ParentNodeCA
{
    public override int MaxChildren => 1;
}

/// <summary>An action with the parameters from its record.</summary>
public abstract class Deed<TRecord> : Aciton where TRecord : NodeCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract enNodeState Do(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType) => Do(CfgEx);
}

/// <summary>A condition with the parameters from its record.</summary>
public abstract class Question<TRecord> : Conditional where TRecord : ConditionalCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract bool Test(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType) => Tell(Test(CfgEx));
}

/// <summary>Calculates a value and stores it.</summary>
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

/// <summary>The record of a node that calculates a value.</summary>
public abstract class CalculationCA<T>(T initial) : NodeCA
{
    public Value<T> ret = new(initial, enValueRegion.tree);
}

/// <summary>A condition on values, whose result can be stored.</summary>
public abstract class Comparison<TRecord> : Conditional where TRecord : ComparisonCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract bool Test(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType)
    {
        var answer = Test(CfgEx);
        if (CfgEx.ret.region != enValueRegion.constant)
            SetValue(CfgEx.ret, answer);
        return answer || CfgEx.alwaysSuccess ? enNodeState.success : enNodeState.failure;
    }
}

/// <summary>The record of a condition whose result can be stored.</summary>
public abstract class ComparisonCA : ConditionalCA
{
    public Value<bool> ret = new(false, enValueRegion.constant);

    /// <summary>Whether the node succeeds whatever the result.</summary>
    public bool alwaysSuccess;
}

/// <summary>Why a node runs: in its turn, or to check whether its earlier result still holds.</summary>
public enum enExecute
{
    normal,
    interrupt,
}

/// <summary>Which result of a watched condition interrupts the nodes after it.</summary>
public enum enInterrupt
{
    none,
    successInterrtupt,
    failInterrtupt,
    customInterrupt,
}

/// <summary>The states of a node.</summary>
public enum enNodeState
{
    inactive,
    success,
    failure,
    running,
}
