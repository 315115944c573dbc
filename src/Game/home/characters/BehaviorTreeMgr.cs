namespace Simple.BehaviorTree;

/// <summary>Knows every behaviour that runs.</summary>
public class BehaviorTreeMgr : SingletonComponent<BehaviorTreeMgr>
{
    public void Clear() { }
}
