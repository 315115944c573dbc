namespace Simple.BehaviorTree;

/// <summary>Why a node works: in its turn, or to tell whether what it said still holds.</summary>
public enum enExecute
{
    normal,
    interrupt,
}
