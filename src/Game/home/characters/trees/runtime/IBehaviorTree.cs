namespace Simple.BehaviorTree;

/// <summary>Something that plays behaviours.</summary>
public interface IBehaviorTree
{
    BehaviorTreeCfg? Cfg { get; }

    bool IsPlaying { get; }

    void Play(string file, string behavior);

    void Stop();

    void ReCreate();

    void CallUpdate();

    void Pause();

    void RePlay(bool reset);

    ShareValueBase<T>? GetValue<T>(string name);
}
