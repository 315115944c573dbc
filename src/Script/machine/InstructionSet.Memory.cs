using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Moves values between the register, variables and the operands of later instructions.</summary>
internal static partial class InstructionSet
{
    private static void Memory()
    {
        None(nop0, vm => { });
        One<object?>(get1, (vm, value) => vm.reg = value);
        foreach (var code in new[] { getv1, eval1 })
            One<int>(code, (vm, slot) => vm.reg = vm.localStack[slot]);
        One<int>(set1, (vm, slot) => vm.localStack[slot] = vm.reg);
        foreach (var code in new[] { set2, getAndSet2 })
            Many(code, (vm, args) => Store(vm, Slot(args), args[1]));
        Many(msetN, (vm, args) =>
        {
            for (var i = 0; i < vm.numArgs; i += 2)
                vm.localStack[Slot(args, i)] = args[i + 1];
            vm.reg = args[1];
        });
        One<string>(setMem1, (vm, name) => vm.SetNamed(name, vm.reg));
        Many(setMem2, (vm, args) => vm.SetNamed((string)args[0]!, args[1]));
        One<object>(getMem1, (vm, variable) => vm.reg = variable is string name ? vm.getMem(name) : vm.localStack[WideCast.ToInt(variable)]);
        None(getScript0, vm => vm.reg = vm.script);
        None(getVM0, vm => vm.reg = vm);

        One<int>(setToParam1, (vm, target) => vm.argsList[target] = vm.reg);
        One<object>(setToParam2, (vm, place) =>
            Inject(vm, WideCast.ToInt(FRef.getProperty(place, 0)), WideCast.ToInt(FRef.getProperty(place, 1)), vm.reg));
        Many(processRecParam2, (vm, args) => vm.argsList[Slot(args)] = ReadPath(vm, (Seq<object?>)args[1]!));
        Many(processRecParam3, (vm, args) => Inject(vm, Slot(args), Slot(args, 1), ReadPath(vm, (Seq<object?>)args[2]!)));

        None(trace0, vm => Trace(vm, vm.reg));
        One<object?>(trace1, Trace);

        foreach (var code in new[] { alloc1, setDefaultParams1, setDefaultParamsN })
            One<object?>(code, (vm, _) => throw new Error("DEZE_GLOBAL_STACK禁用内存分配，这是一个私有堆栈DEZE专用命令"));
    }

    private static void Inject(GSVirtualMachine vm, int instruction, int position, object? value) =>
        ((Seq<object?>)vm.argsList[instruction]!)[position] = value;

    // A path consists of its length, the variable's slot and the names of the members to follow.
    private static object? ReadPath(GSVirtualMachine vm, Seq<object?> path) => Walk(vm.localStack[Slot(path, 1)], path, 2, Slot(path));

    private static void Trace(GSVirtualMachine vm, object? value) =>
        FlashCore.trace($"DEZE[{vm.getPrevLine()}]:{TextForm.OrNull(value) ?? "null"}");
}
