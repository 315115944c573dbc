using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Addition, which also concatenates texts, and the other operations, which convert everything to doubles.</summary>
internal static partial class InstructionSet
{
    private static void Arithmetic()
    {
        One<object?>(add1, (vm, value) => vm.reg = WideCast.add(vm.reg, value));
        foreach (var code in new[] { add2, add3, addN })
            Many(code, (vm, args) => vm.reg = Sum(args, 0, vm.numArgs));
        One<int>(addv1, (vm, slot) => vm.reg = WideCast.add(vm.reg, vm.localStack[slot]));
        Many(addAndSet2, (vm, args) => Store(vm, Slot(args), WideCast.add(vm.reg, args[1])));
        foreach (var code in new[] { addAndSet3, addAndSetN })
            Many(code, (vm, args) => Store(vm, Slot(args), Sum(args, 1, vm.numArgs)));
        One<double>(leftAdd1, (vm, value) => vm.reg = WideCast.add(value, vm.reg));
        One<int>(selfAdd1, (vm, slot) => vm.localStack[slot] = WideCast.add(vm.localStack[slot], vm.reg));
        Many(selfAdd2, (vm, args) => vm.localStack[Slot(args)] = WideCast.add(vm.localStack[Slot(args)], args[1]));
        SelfOnMembers(selfAddP2, selfAddN, (from, key, value) => FRef.setProperty(from, key, WideCast.add(FRef.getProperty(from, key), value)));

        Operation((a, b) => a - b, sub2, subAndSet2, subAndSet3, subv1, selfSub1, selfSub2);
        Operation((a, b) => a * b, mul2, mulAndSet2, mulAndSet3, mulv1, selfMul1, selfMul2);
        Operation((a, b) => a / b, div2, divAndSet2, divAndSet3, divv1, selfDiv1, selfDiv2);
        Operation((a, b) => a % b, mod2, modAndSet2, modAndSet3, modv1, selfMod1, selfMod2);
        One<double>(sub1, (vm, number) => vm.reg = WideCast.ToDouble(vm.reg) - number);
        One<double>(mul1, (vm, number) => vm.reg = WideCast.ToDouble(vm.reg) * number);
        One<double>(div1, (vm, number) => vm.reg = WideCast.ToDouble(vm.reg) / number);
        One<int>(mod1, (vm, divisor) => vm.reg = divisor switch
        {
            0 => WideCast.ToInt(vm.reg),
            -1 => 0,
            _ => WideCast.ToInt(vm.reg) % divisor,
        });
        SelfOnMembers(selfSubP2, selfSubN, FRef.selfSub);
        SelfOnMembers(selfMulP2, selfMulN, FRef.selfMul);
        SelfOnMembers(selfDivP2, selfDivN, FRef.selfDiv);
        SelfOnMembers(selfModP2, selfModN, FRef.selfMod);
        Many(modAndEq2, (vm, args) => vm.reg = WideCast.ToDouble(vm.reg) % WideCast.ToDouble(args[0]) == WideCast.ToDouble(args[1]));
        Many(modAndEq3, (vm, args) =>
            vm.reg = WideCast.ToDouble(args[0]) % WideCast.ToDouble(args[1]) == WideCast.ToDouble(args[2]));

        None(rev0, vm => vm.reg = -WideCast.ToDouble(vm.reg));
        One<double>(rev1, (vm, number) => vm.reg = -number);
        One<int>(revAndSet1, (vm, slot) => Store(vm, slot, -WideCast.ToDouble(vm.reg)));
        Many(revAndSet2, (vm, args) => Store(vm, Slot(args), -WideCast.ToDouble(args[1])));
    }

    private static void Operation(
        Func<double, double, double> apply, int two, int andSet2, int andSet3, int variable, int self1, int self2)
    {
        object Apply(object? a, object? b) => apply(WideCast.ToDouble(a), WideCast.ToDouble(b));
        Many(two, (vm, args) => vm.reg = Apply(args[0], args[1]));
        Many(andSet2, (vm, args) => Store(vm, Slot(args), Apply(vm.reg, args[1])));
        Many(andSet3, (vm, args) => Store(vm, Slot(args), Apply(args[1], args[2])));
        One<int>(variable, (vm, slot) => vm.reg = Apply(vm.reg, vm.localStack[slot]));
        // The variable itself must already hold a double.
        One<int>(self1, (vm, slot) => vm.localStack[slot] = Apply((double)vm.localStack[slot]!, vm.reg));
        Many(self2, (vm, args) => vm.localStack[Slot(args)] = Apply((double)vm.localStack[Slot(args)]!, args[1]));
    }

    private static void SelfOnMembers(int register, int path, Func<object, object, object?, object> change)
    {
        Many(register, (vm, args) => vm.reg = change(vm.reg!, args[0]!, args[1]));
        Many(path, (vm, args) =>
        {
            var last = vm.numArgs - 2;
            vm.reg = change(Walk(vm.localStack[Slot(args)], args, 1, last)!, args[last]!, args[last + 1]);
        });
    }

    private static object? Sum(Seq<object?> values, int start, int end)
    {
        var sum = values[start];
        for (var i = start + 1; i < end; i++)
            sum = WideCast.add(sum, values[i]);
        return sum;
    }
}
