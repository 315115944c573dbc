using as3.flash.system;
using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Access to members of variables, of the register, of the script's own object and of classes.</summary>
internal static partial class InstructionSet
{
    private static void Members()
    {
        foreach (var code in new[] { get2, get3, getN })
            Many(code, (vm, args) => vm.reg = Walk(vm.localStack[Slot(args)], args, 1, vm.numArgs));
        foreach (var code in new[] { getAndSet3, getAndSetN })
            Many(code, (vm, args) => Store(vm, Slot(args), Walk(args[1], args, 2, vm.numArgs)));
        foreach (var code in new[] { set3, setN })
            Many(code, (vm, args) => WritePath(vm.localStack[Slot(args)], args, 1, vm.numArgs - 2, args[vm.numArgs - 1]));

        One<string>(getField1, (vm, key) => vm.reg = FRef.getProperty(vm.thisObj, key));
        foreach (var code in new[] { getField2, getField3, getFieldN })
            Many(code, (vm, args) => vm.reg = Walk(vm.thisObj, args, 0, vm.numArgs));
        foreach (var code in new[] { getFieldAndSet2, getFieldAndSet3, getFieldAndSet4, getFieldAndSetN })
            Many(code, (vm, args) => Store(vm, Slot(args), Walk(vm.thisObj, args, 1, vm.numArgs)));
        One<object?>(setField1, (vm, key) => FRef.setProperty(vm.thisObj, key, vm.reg));
        foreach (var code in new[] { setField2, setField3, setFieldN })
            Many(code, (vm, args) => WritePath(vm.thisObj, args, 0, vm.numArgs - 2, vm.reg = args[vm.numArgs - 1]));

        Many(recSet1, (vm, path) => WritePath(vm.localStack[Slot(path, 1)], path, 2, Slot(path), vm.reg));
        Many(recSet2, (vm, args) =>
        {
            var path = (Seq<object?>)args[0]!;
            WritePath(vm.localStack[Slot(path, 1)], path, 2, Slot(path), args[1]);
        });
        Many(recShortSet1, (vm, path) => FRef.setProperty(vm.localStack[Slot(path, 1)], path[2], vm.reg));
        Many(recShortSet2, (vm, args) =>
        {
            var path = (Seq<object?>)args[0]!;
            FRef.setProperty(vm.localStack[Slot(path, 1)], path[2], vm.reg = args[1]);
        });

        One<object?>(getp1, (vm, key) => vm.reg = FRef.getProperty(vm.reg, key));
        foreach (var code in new[] { getp2, getpN })
            Many(code, (vm, args) => vm.reg = Walk(vm.reg, args, 0, vm.numArgs));
        Many(getpBetween2, (vm, args) =>
            vm.reg = FRef.getProperty(vm.reg, FRef.hasOwnProperty(vm.reg!, (string)args[0]!) ? args[0] : args[1]));
        foreach (var code in new[] { setp2, setpN, setGameValue2 })
            Many(code, (vm, args) => SetPairs(vm.reg!, args, 0, vm.numArgs));

        One<object>(delete1, (vm, key) => FlashCore.Remove(vm.reg!, key));
        foreach (var code in new[] { delete2, deleteN })
            Many(code, (vm, args) => FlashCore.Remove(Walk(args[0], args, 1, vm.numArgs - 1)!, args[vm.numArgs - 1]!));

        One<string>(getc1, (vm, name) => vm.reg = Definition(name));
        foreach (var code in new[] { getc2, getcN })
            Many(code, (vm, args) => vm.reg = Walk(Definition((string)args[0]!), args, 1, vm.numArgs));
        foreach (var code in new[] { getcAndSet2, getcAndSet3, getcAndSetN })
            Many(code, (vm, args) => Store(vm, Slot(args), Walk(Definition((string)args[1]!), args, 2, vm.numArgs)));

        Step(1, inc0, inc1, incp1, incN);
        Step(-1, dec0, dec1, decp1, decN);
    }

    private static void Step(int by, int register, int variable, int member, int path)
    {
        None(register, vm => vm.reg = unchecked((int)vm.reg! + by));
        One<int>(variable, (vm, slot) => Store(vm, slot, unchecked((int)vm.localStack[slot]! + by)));
        One<string>(member, (vm, key) => vm.reg = Change(vm.reg!, key));
        Many(path, (vm, args) => vm.reg = Change(Walk(vm.localStack[Slot(args)], args, 1, vm.numArgs - 1)!, args[vm.numArgs - 1]!));
        int Change(object from, object key) => by > 0 ? FRef.incAndGet(from, key) : FRef.decAndGet(from, key);
    }

    // Follows the keys from start on; the last one is the member to write.
    private static void WritePath(object? from, Seq<object?> keys, int start, int last, object? value) =>
        FRef.setProperty(Walk(from, keys, start, last), keys[last], value);

    private static void SetPairs(object target, Seq<object?> pairs, int start, int end)
    {
        for (var i = start; i < end; i += 2)
            FRef.setProperty(target, pairs[i], pairs[i + 1]);
    }

    private static object? Definition(string name) => Resolve(name, ApplicationDomain.currentDomain.getDefinition);

    // A name that can't be resolved yet is looked up again the next time.
    private static object? Resolve(string name, Func<string, object?> resolve)
    {
        if (GSVirtualMachine.definitionDic.getObject(name) is { } known)
            return known;
        var found = resolve(name);
        GSVirtualMachine.definitionDic[name] = found;
        return found;
    }
}
