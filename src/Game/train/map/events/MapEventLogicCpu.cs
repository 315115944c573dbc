using as3.loomMVC.gs;

namespace R.MapEvent;

/// <summary>Lets scripts wait for what happens on the world map: they pause until it has ended.</summary>
public class MapEventLogicCpu : LogicCpu
{
    private static MapSessionManager? Sessions => Partner.ManagerOrNone<MapSessionManager>();

    public override void setVM(GSVirtualMachine vm)
    {
        base.setVM(vm);
        CopyFlags();
    }

    /// <summary>Gives the script what others have remembered for it.</summary>
    public void CopyFlags()
    {
        if (Sessions?.sessionFlagObj is not { } flags)
            return;
        foreach (var key in flags.Keys)
            if (key is string name && name.StartsWith('$'))
                getVM()?.setMem(name, flags[name]);
    }

    public override object? ApplySpecificFactoryProduction(CABase ca, object? args)
    {
        context!.asyn = true;
        getVM()?.pause();
        var product = ca.CreateClass();
        return ca is MapSessionCA
            ? product.OnApply(Sessions, args, OnProductEnd, OnProductCancel, OnProductError)
            : product.OnApply(Sessions, args, OnProductEndRecycle, OnProductCancelRecycle, OnProductErrorRecycle);
    }

    public void OnProductEnd(object? mapEvent, object? returnValue)
    {
        Keep(returnValue);
        CopyFlags();
        getVM()?.resume();
    }

    public void OnProductCancel(object? mapEvent, object? returnValue, bool shut)
    {
        Keep(returnValue);
        if (shut)
        {
            getVM()?.shut(true);
            return;
        }
        CopyFlags();
        getVM()?.resume();
    }

    public void OnProductError(object? mapEvent, Exception e)
    {
        getVM()?.setEndCallback(null);
        getVM()?.shut();
        context!.OnErrorShell(context.currentLogic!, e);
    }

    public void OnProductEndRecycle(object? mapEvent, object? returnValue)
    {
        OnProductEnd(mapEvent, returnValue);
        (mapEvent as Product)?.Recycle();
    }

    public void OnProductCancelRecycle(object? mapEvent, object? returnValue, bool shut)
    {
        OnProductCancel(mapEvent, returnValue, shut);
        (mapEvent as Product)?.Recycle();
    }

    public void OnProductErrorRecycle(object? mapEvent, Exception e)
    {
        OnProductError(mapEvent, e);
        (mapEvent as Product)?.Recycle();
    }

    private void Keep(object? value)
    {
        context!.reg = value;
        getVM()?.setReg(value);
    }
}
