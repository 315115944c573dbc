using as3.loomMVC.gs;

namespace R.MapEvent;

/// <summary>Lets scripts wait for events on the world map: they pause until the event has ended.</summary>
public class MapEventLogicCpu : LogicCpu
{
    private static MapSessionManager? Sessions => Partner.ManagerOrNone<MapSessionManager>();

    public override void setVM(GSVirtualMachine vm)
    {
        base.setVM(vm);
        CopyFlags();
    }

    /// <summary>Copies the flags that scripts share into this script's variables.</summary>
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
        if (product is MapSessionBase session)
            session.Left = OnLeft;
        var soFar = ca is MapSessionCA
            ? product.OnApply(Sessions, args, OnProductEnd, OnProductCancel, OnProductError)
            : product.OnApply(Sessions, args, OnProductEndRecycle, OnProductCancelRecycle, OnProductErrorRecycle);
        // A product that has already ended has put its own result into the register.
        return vm is { running: true, isPaused: true } ? soFar : vm.getReg();
    }

    public void OnProductEnd(object? mapEvent, object? returnValue)
    {
        if (Keep(returnValue) is { } vm)
            GoOn(vm);
    }

    public void OnProductCancel(object? mapEvent, object? returnValue, bool shut)
    {
        if (Keep(returnValue) is not { } vm)
            return;
        if (shut)
            vm.shut(true);
        else
            GoOn(vm);
    }

    public void OnProductError(object? mapEvent, Exception e)
    {
        if (!context!.destroied && getVM() is { } vm)
        {
            vm.setEndCallback(null);
            vm.shut();
        }
        context.Fail(e);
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

    // A script in a view ends when the player leaves the view, unless the script itself has caused that.
    private void OnLeft()
    {
        if (context is { destroied: false } && getVM() is { isAtWork: false } vm)
            vm.shut(true);
    }

    private void GoOn(GSVirtualMachine vm)
    {
        CopyFlags();
        context!.Resume(vm);
    }

    // The machine that waits for the value; null once the run is over.
    private GSVirtualMachine? Keep(object? value)
    {
        if (context!.destroied || getVM() is not { } vm)
            return null;
        context.reg = value;
        vm.setReg(value);
        return vm;
    }
}
