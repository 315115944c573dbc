namespace Simple.BehaviorTree;

/// <summary>How far a show of feelings has come.</summary>
public enum enEmotionType
{
    ready,
    playing,
    end,
}
