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
        var vm = getVM()!;
        vm.pause();
        var product = ca.CreateClass();
        var soFar = ca is MapSessionCA
            ? product.OnApply(Sessions, args, OnProductEnd, OnProductCancel, OnProductError)
            : product.OnApply(Sessions, args, OnProductEndRecycle, OnProductCancelRecycle, OnProductErrorRecycle);
        // What has already ended has put its own result into the register.
        return vm is { running: true, isPaused: true } ? soFar : vm.getReg();
    }

    public void OnProductEnd(object? mapEvent, object? returnValue)
    {
        Keep(returnValue);
        GoOn();
    }

    public void OnProductCancel(object? mapEvent, object? returnValue, bool shut)
    {
        Keep(returnValue);
        if (shut)
        {
            getVM()?.shut(true);
            return;
        }
        GoOn();
    }

    public void OnProductError(object? mapEvent, Exception e)
    {
        getVM()?.setEndCallback(null);
        getVM()?.shut();
        context!.Fail(e);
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

    private void GoOn()
    {
        CopyFlags();
        if (getVM() is { } vm)
            context!.Resume(vm);
    }

    private void Keep(object? value)
    {
        context!.reg = value;
        getVM()?.setReg(value);
    }
}
