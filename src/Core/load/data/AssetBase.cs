using QV.Core.Common.Data;
using QV.Core.Counter;
using QV.Core.Counter.Protocol;
using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Load.Signal;

namespace QV.Core.Load.Data;

/// <summary>Counts the references to one piece of loaded content and releases it as its options say.</summary>
public abstract partial class AssetBase : JsonData<AssetBase>, IAssetBase
{
    private const float DefaultCoolTime = 30;
    private const long ReportInterval = 1000;

    private SignalGroupType _signalGroup;

    public override bool Valid => !string.IsNullOrEmpty(Key);

    public virtual string? Key { get; private set; }
    public virtual bool Async { get; private set; }
    public virtual LoadFrom From { get; protected set; }
    public virtual bool FromResource => From == LoadFrom.Resource;
    public virtual bool FromAb => From == LoadFrom.AssetBundle;
    public virtual bool FromResourceAtlas => From == LoadFrom.ResourceAtlas;
    public virtual bool FromAbAtlas => From == LoadFrom.AssetBundleAtlas;
    public virtual bool FromAtlas => FromResourceAtlas || FromAbAtlas;
    public virtual string? Caller { get; private set; }
    public virtual int ReferenceCount { get; private set; }
    public virtual ITimeCounter? CountDown { get; private set; }
    public virtual bool IsCounting => CountDown?.IsCounting == true;
    public virtual float CoolTime { get; private set; } = DefaultCoolTime;
    public virtual long PoolId { get; set; } = -1;
    public virtual LoadAssetType LoadType => LoadAssetType.UnKnown;

    /// <summary>Whether the countdown has run out.</summary>
    public bool IsCountDown { get; private set; }

    public virtual void SetInfo(string? key, int options, SignalGroupType signalGroup, bool isAsync, float coolTime)
    {
        Key = key;
        Options = options;
        Async = isAsync;
        CoolTime = coolTime;
        if (Delay)
            CountDown = TimeCounter.Create(OnCountDown, coolTime, CounterMode.CountDown, false, ReportInterval);
        _signalGroup = signalGroup;
        if (signalGroup != SignalGroupType.None)
            SignalPipe.Subscribe(signalGroup, key, ReceiveSignalNotify);
    }

    public virtual void UpdateCaller(string? caller) => Caller = caller;

    public virtual void UpdateTime(float deltaTime)
    {
        if (Delay)
            CountDown?.Update(deltaTime);
    }

    public virtual void RestartTimeCounter()
    {
        IsCountDown = false;
        CountDown?.End();
        CountDown?.Restart();
    }

    public virtual void ResetTimeCounter()
    {
        IsCountDown = false;
        CountDown?.End();
        CountDown?.Reset();
    }

    public virtual void StopTimeCounter() => CountDown?.End();

    /// <summary>Resets the record for reuse; doesn't release the content.</summary>
    public override void Clear()
    {
        base.Clear();
        Key = null;
        Async = IsCountDown = false;
        ReferenceCount = 0;
        Options = (int)LoadOptions.Auto;
        From = LoadFrom.Unknown;
        CoolTime = DefaultCoolTime;
        StopTimeCounter();
    }

    protected virtual void ReceiveSignalNotify(SignalType type) { }

    /// <summary>Unloads or destroys the content; false when there is none.</summary>
    protected abstract bool ReleaseSelf();

    private void OnCountDown(float current, float next, CounterType type, CounterState state, bool isLooped)
    {
        // Clearing a record resets its options and then ends its countdown, which must release nothing.
        if (current > 0 || state != CounterState.End || !Delay)
            return;
        IsCountDown = true;
        Release();
    }
}
