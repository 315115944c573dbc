using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Random numbers, rounding, powers, and fixed-point numbers scaled by 10,000.</summary>
internal static partial class InstructionSet
{
    private static void Numbers()
    {
        foreach (var code in new[] { random0, randomFloat0 })
            None(code, vm => vm.reg = Math.random());
        One<double>(randomFloat1, (vm, max) => vm.reg = Math.random() * max);
        Many(randomFloat2, (vm, args) => vm.reg = WideCast.add(args[0], Span(args) * Math.random()));
        One<int>(randomInt1, (vm, count) => vm.reg = WideCast.Truncate(count * Math.random()));
        Many(randomInt2, (vm, args) => vm.reg = WideCast.add(args[0], WideCast.Truncate((Span(args) + 1) * Math.random())));
        None(randomBoolean0, vm => vm.reg = Math.random() < 0.5);
        None(randomFNInt0, vm => vm.reg = Math.random() < 0.5 ? 1 : -1);

        Function(round0, round1, Math.round);
        Function(floor0, floor1, Math.floor);
        Function(ceil0, ceil1, Math.ceil);
        Function(abs0, abs1, Math.abs);
        Function(sqrt0, sqrt1, Math.sqrt);

        Function(pow1, pow2, (a, b) => Math.pow(a, b));
        Function(max1, max2, (a, b) => Math.max(a, b));
        Function(min1, min2, (a, b) => Math.min(a, b));
        Function(intDiv1, intDiv2, (a, b) => WideCast.Truncate(a / b));
        Function(intMul1, intMul2, (a, b) => WideCast.Truncate(a * b));
        Function(snMul1, snMul2, (a, b) => WideCast.Truncate(a * b / 10000));
        Function(snDiv1, snDiv2, (a, b) => WideCast.Truncate(a * 10000 / b));
    }

    private static void Function(int register, int operand, Func<double, double> apply)
    {
        None(register, vm => vm.reg = apply(WideCast.ToDouble(vm.reg)));
        One<double>(operand, (vm, number) => vm.reg = apply(number));
    }

    private static void Function(int register, int two, Func<double, double, object> apply)
    {
        One<double>(register, (vm, number) => vm.reg = apply(WideCast.ToDouble(vm.reg), number));
        Many(two, (vm, args) => vm.reg = apply(WideCast.ToDouble(args[0]), WideCast.ToDouble(args[1])));
    }

    private static double Span(Seq<object?> args) => WideCast.ToDouble(args[1]) - WideCast.ToDouble(args[0]);
}
