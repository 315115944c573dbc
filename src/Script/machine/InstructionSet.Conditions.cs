using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Comparisons, and the skips, jumps, branches and loop exits that depend on them.</summary>
internal static partial class InstructionSet
{
    private delegate bool Test(object? a, object? b);

    private static void Conditions()
    {
        Compare(gt1, gt2, (a, b) => a > b);
        Compare(lt1, lt2, (a, b) => a < b);
        Compare(ge1, ge2, (a, b) => a >= b);
        Compare(le1, le2, (a, b) => a <= b);
        foreach (var (one, two) in new[] { (eq1, eq2), (strongEq1, strongEq2) })
        {
            One<object?>(one, (vm, value) => vm.reg = ReferenceEquals(vm.reg, value));
            Many(two, (vm, args) => vm.reg = ReferenceEquals(args[0], args[1]));
        }
        One<object?>(neq1, (vm, value) => vm.reg = !ReferenceEquals(vm.reg, value));
        Many(neq2, (vm, args) => vm.reg = !ReferenceEquals(args[0], args[1]));
        One<object?>(and1, (vm, value) => vm.reg = WideCast.ToBoolean(vm.reg) && WideCast.ToBoolean(value));
        Many(and2, (vm, args) => vm.reg = WideCast.ToBoolean(args[0]) && WideCast.ToBoolean(args[1]));
        One<object?>(or1, (vm, value) => vm.reg = WideCast.ToBoolean(vm.reg) ? vm.reg : value);
        Many(or2, (vm, args) => vm.reg = WideCast.ToBoolean(args[0]) ? args[0] : args[1]);
        None(not0, vm => vm.reg = !WideCast.ToBoolean(vm.reg));
        One<object?>(not1, (vm, value) => vm.reg = !WideCast.ToBoolean(value));

        // Skips and branches negate the opposite comparison, which makes them true for NaN.
        Test equal = WideCast.CompareAnyType, differs = (a, b) => !WideCast.CompareAnyType(a, b);
        Test less = Of((a, b) => a < b), more = Of((a, b) => a > b), most = Of((a, b) => a <= b), least = Of((a, b) => a >= b);
        Branches(equal, jeq1, jeq2, ifeq1, ifeq2, elseifeq1, elseifeq2);
        Branches(differs, jne1, jne2, ifneq1, ifneq2, elseifneq1, elseifneq2);
        Branches(Not(least), jlt1, jlt2, iflt1, iflt2, elseiflt1, elseiflt2);
        Branches(Not(most), jgt1, jgt2, ifgt1, ifgt2, elseifgt1, elseifgt2);
        Branches(Not(more), jle1, jle2, ifle1, ifle2, elseifle1, elseifle2);
        Branches(Not(less), jge1, jge2, ifge1, ifge2, elseifge1, elseifge2);
        Jumps(equal, jeq3, eqForBreak1, eqForBreak2);
        Jumps(differs, jne3, neqForBreak1, neqForBreak2);
        Jumps(less, jlt3, ltForBreak1, ltForBreak2);
        Jumps(more, jgt3, gtForBreak1, gtForBreak2);
        Jumps(most, jle3, leForBreak1, leForBreak2);
        Jumps(least, jge3, geForBreak1, geForBreak2);

        None(jet0, vm => SkipUnless(vm, WideCast.ToBoolean(vm.reg)));
        None(jef0, vm => SkipUnless(vm, !WideCast.ToBoolean(vm.reg)));
        One<object?>(jet1, (vm, value) => SkipUnless(vm, WideCast.ToBoolean(value)));
        One<object?>(jef1, (vm, value) => SkipUnless(vm, !WideCast.ToBoolean(value)));
        One<int>(jmp1, (vm, target) => vm._position = target);
        Many(jet2, (vm, args) => JumpIf(vm, WideCast.ToBoolean(args[0]), args[1]));
        Many(jef2, (vm, args) => JumpIf(vm, !WideCast.ToBoolean(args[0]), args[1]));
        foreach (var code in new[] { rjet1, judgeForBreak0 })
            One<int>(code, (vm, target) => JumpIf(vm, WideCast.ToBoolean(vm.reg), target));
        foreach (var code in new[] { rjef1, judgeNotForBreak0 })
            One<int>(code, (vm, target) => JumpIf(vm, !WideCast.ToBoolean(vm.reg), target));

        One<int>(judge0, (vm, target) => Branch(vm, WideCast.ToBoolean(vm.reg), target));
        One<int>(judgeNot0, (vm, target) => Branch(vm, !WideCast.ToBoolean(vm.reg), target));
        Many(if1, (vm, args) => Branch(vm, WideCast.ToBoolean(args[0]), args[1]));
        Many(judgeNot1, (vm, args) => Branch(vm, !WideCast.ToBoolean(args[0]), args[1]));
        Many(elseif1, (vm, args) => NextBranch(vm, () => WideCast.ToBoolean(args[0]), args[1], args[2]));
        One<int>(else0, (vm, end) => vm._position = end);
        None(endIf0, vm => vm.JudgeFail = false);
    }

    private static Test Of(Func<double, double, bool> test) => (a, b) => test(WideCast.ToDouble(a), WideCast.ToDouble(b));

    private static Test Not(Test test) => (a, b) => !test(a, b);

    private static void Compare(int one, int two, Func<double, double, bool> test)
    {
        One<double>(one, (vm, number) => vm.reg = test(WideCast.ToDouble(vm.reg), number));
        Many(two, (vm, args) => vm.reg = test(WideCast.ToDouble(args[0]), WideCast.ToDouble(args[1])));
    }

    private static void Branches(Test test, int skip1, int skip2, int branch1, int branch2, int next1, int next2)
    {
        One<object?>(skip1, (vm, value) => SkipUnless(vm, test(vm.reg, value)));
        Many(skip2, (vm, args) => SkipUnless(vm, test(args[0], args[1])));
        Many(branch1, (vm, args) => Branch(vm, test(vm.reg, args[0]), args[1]));
        Many(branch2, (vm, args) => Branch(vm, test(args[0], args[1]), args[2]));
        Many(next1, (vm, args) => NextBranch(vm, () => test(vm.reg, args[0]), args[1], args[2]));
        Many(next2, (vm, args) => NextBranch(vm, () => test(args[0], args[1]), args[2], args[3]));
    }

    private static void Jumps(Test test, int jump, int break1, int break2)
    {
        Many(jump, (vm, args) => JumpIf(vm, test(args[0], args[1]), args[2]));
        Many(break1, (vm, args) => JumpIf(vm, test(vm.reg, args[0]), args[1]));
        Many(break2, (vm, args) => JumpIf(vm, test(vm.localStack[Slot(args)], args[1]), args[2]));
    }

    private static void SkipUnless(GSVirtualMachine vm, bool holds)
    {
        if (!holds)
            vm._position++;
    }

    private static void JumpIf(GSVirtualMachine vm, bool holds, object? target)
    {
        if (holds)
            vm._position = WideCast.ToInt(target);
    }

    private static void Branch(GSVirtualMachine vm, bool holds, object? otherwise)
    {
        if (holds)
            return;
        vm.JudgeFail = true;
        vm._position = WideCast.ToInt(otherwise);
    }

    // Runs after a branch was taken, or after all previous conditions have failed.
    private static void NextBranch(GSVirtualMachine vm, Func<bool> test, object? next, object? end)
    {
        if (!vm.JudgeFail)
            vm._position = WideCast.ToInt(end);
        else if (test())
            vm.JudgeFail = false;
        else
            vm._position = WideCast.ToInt(next);
    }
}
