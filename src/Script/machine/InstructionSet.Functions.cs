using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Calls of functions in the script and its parent script, and try statements.</summary>
internal static partial class InstructionSet
{
    private static void Functions()
    {
        One<int>(call1, (vm, target) => vm.Call(target));
        Many(callN, (vm, args) =>
        {
            vm.Call(Slot(args));
            vm.Pass(args);
        });
        One<object?>(callWideCast1, CallAny);
        Many(callWideCastN, (vm, args) =>
        {
            CallAny(vm, args[0]);
            vm.Pass(args);
        });
        One<object>(callSuper1, (vm, entry) => vm.reg = vm.CallSuper(entry, null));
        Many(callSuperN, (vm, args) => vm.reg = vm.CallSuper(args[0]!, (Array)List(args, 1, vm.numArgs)));

        One<object?>(ret0, (vm, _) => vm.Return(1));
        One<object?>(ret1, (vm, value) =>
        {
            vm.reg = value;
            vm.Return(1);
        });
        One<object?>(superRet0, (vm, _) => vm.Return(2));
        One<object?>(superRet1, (vm, value) =>
        {
            vm.reg = value;
            vm.Return(2);
        });

        Many(try3, (vm, args) => vm.Try(Slot(args), Slot(args, 1), Slot(args, 2), null));
        Many(try4, (vm, args) => vm.Try(Slot(args), Slot(args, 1), Slot(args, 2), Slot(args, 3)));

        One<int>(callback1, (vm, target) => vm.reg = new DEZEFunctionShell(vm, target).getCallback(-1));
        Many(callback2, (vm, args) => vm.reg = new DEZEFunctionShell(vm, Slot(args)).getCallback(Slot(args, 1)));
    }

    private static void CallAny(GSVirtualMachine vm, object? target)
    {
        vm.PushFrame();
        vm._position = target is int and > 0 ? (int)target : WideCast.ToInt(FRef.getProperty(vm.labelObj, target));
    }

    private static object?[] List(Seq<object?> args, int start, int end)
    {
        var list = new object?[System.Math.Max(end - start, 0)];
        for (var i = 0; i < list.Length; i++)
            list[i] = args[start + i];
        return list;
    }
}
