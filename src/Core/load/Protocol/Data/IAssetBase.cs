using QV.Core.Common.Protocol.Data;
using QV.Core.Counter.Protocol;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Pool.Protocol;

namespace QV.Core.Load.Protocol.Data;

/// <summary>The reference count and release options of one piece of loaded content.</summary>
public interface IAssetBase : IJsonData, IPoolElement
{
    string? Key { get; }
    bool Async { get; }
    int Options { get; }
    bool Immortal { get; }
    bool Auto { get; }
    bool Delay { get; }
    bool ReleaseImmediately { get; }
    LoadFrom From { get; }
    bool FromResource { get; }
    bool FromAb { get; }
    bool FromResourceAtlas { get; }
    bool FromAbAtlas { get; }
    bool FromAtlas { get; }
    string? Caller { get; }
    int ReferenceCount { get; }
    ITimeCounter? CountDown { get; }
    bool IsCounting { get; }
    float CoolTime { get; }
    LoadAssetType LoadType { get; }

    void SetInfo(string? key, int options, SignalGroupType signalGroup, bool isAsync, float coolTime);
    void UpgradeLoadOptions(int options);
    void UpdateCaller(string? caller);
    void UpdateTime(float deltaTime);
    void RestartTimeCounter();
    void ResetTimeCounter();
    void StopTimeCounter();
    void Use();
    void UnUse(bool force);
}
