using QV.Core.Extend;
using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Signal;
using QV.Core.Load.Signal;
using QV.Core.Utils;

namespace QV.Core.Load.Data;

public abstract partial class AssetBase
{
    public virtual int Options { get; private set; } = (int)LoadOptions.Auto;
    public virtual bool Immortal => Has(Options, LoadOptions.Immortal);
    public virtual bool Auto => Has(Options, LoadOptions.Auto);
    public virtual bool Delay => Has(Options, LoadOptions.Delay);
    public virtual bool ReleaseImmediately => Has(Options, LoadOptions.ReleaseImmediately);

    /// <summary>Raises the release options; never lowers them.</summary>
    public virtual void UpgradeLoadOptions(int options)
    {
        if (Options >= options || Immortal)
            return;
        if (Has(options, LoadOptions.Immortal))
        {
            Options = Replace(LoadOptions.Immortal, LoadOptions.Delay | LoadOptions.Auto | LoadOptions.ReleaseImmediately);
            ReferenceCount = 0;
            StopTimeCounter();
        }
        else if (ReleaseImmediately)
        {
            return;
        }
        else if (Has(options, LoadOptions.ReleaseImmediately))
        {
            Options = Replace(LoadOptions.ReleaseImmediately, LoadOptions.Delay | LoadOptions.Auto);
            ReferenceCount = 0;
            StopTimeCounter();
            Release();
        }
        else if (Auto)
        {
            ReferenceCount++;
        }
        else if (Has(options, LoadOptions.Auto))
        {
            ReferenceCount++;
            if (Delay)
                RestartTimeCounter();
            else
                Options |= (int)LoadOptions.Auto;
        }
        else if (Has(options, LoadOptions.Delay))
        {
            RestartTimeCounter();
        }
    }

    public virtual void Use()
    {
        if (Immortal)
            return;
        if (Delay && IsCounting)
        {
            RestartTimeCounter();
            SendSignalNotify(SignalType.Use);
        }
        else if (Auto)
        {
            ReferenceCount++;
            SendSignalNotify(SignalType.Use);
        }
        else if (ReleaseImmediately)
        {
            Release();
        }
    }

    public virtual void UnUse(bool force)
    {
        if (Immortal)
            return;
        if (force || ReleaseImmediately)
        {
            ReferenceCount = 0;
            if (Delay)
                StopTimeCounter();
            Release();
        }
        else if (Auto)
        {
            if (--ReferenceCount <= 0)
                Release();
        }
        else if (Delay && !IsCounting)
        {
            if (--ReferenceCount <= 0)
                RestartTimeCounter();
        }
        else
        {
            return;
        }
        SendSignalNotify(SignalType.UnUse);
    }

    private void Release()
    {
        if (Immortal)
            return;
        if (!ReleaseSelf())
            Report("Release():ReleaseSelf()");
        else if (!SendSignalNotify(SignalType.Unload))
            return;
        if (_signalGroup != SignalGroupType.None && !SignalPipe.UnSubscribe(_signalGroup, Key, ReceiveSignalNotify))
            Report("UnSubscribe():SignalPipe.UnSubscribe()");
    }

    private bool SendSignalNotify(SignalType signal)
    {
        if (_signalGroup == SignalGroupType.None || SignalPipe.NotifyTarget(_signalGroup, Key, signal))
            return true;
        Report("SendSignalNotify():SignalPipe.NotifyTarget()");
        return false;
    }

    private void Report(string what) => this.Error(
        "{0} Failed!(Key:{1} DstGroup:{2} Options:{3} ReferenceCount:{4} CoolTime:{5}-{6})",
        what, Key, _signalGroup, Options, ReferenceCount, CoolTime, IsCounting ? "Counting" : "Stopped");

    private int Replace(LoadOptions on, LoadOptions off) => (Options & ~(int)off) | (int)on;

    private static bool Has(int options, LoadOptions flag) => UtilsBytes.CheckBytes(options, (int)flag);
}
