using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Bitwise operations on unsigned integers, and on the signed integers and doubles of scripts, which then get one of these back.</summary>
internal static partial class InstructionSet
{
    private static void Bits()
    {
        Mask(b_and1, b_and2, (a, b) => a & b);
        Mask(b_or1, b_or2, (a, b) => a | b);
        Mask(b_xor1, b_xor2, (a, b) => a ^ b);
        Shift(b_left1, b_left2, (a, count) => a << count);
        Shift(b_right1, b_right2, (a, count) => a >> count);
        Many(b_uright2, (vm, args) => vm.reg = Number(Pattern(args[0]) >> WideCast.ToInt(args[1]), args[0] is uint));
    }

    private static void Mask(int register, int two, Func<uint, uint, uint> apply)
    {
        object Apply(object? a, object? b) => Number(apply(Pattern(a), Pattern(b)), a is uint && b is uint);
        One<object?>(register, (vm, mask) => vm.reg = Apply(vm.reg, mask));
        Many(two, (vm, args) => vm.reg = Apply(args[0], args[1]));
    }

    private static void Shift(int register, int two, Func<uint, int, uint> apply)
    {
        object Apply(object? a, object? count) => Number(apply(Pattern(a), WideCast.ToInt(count)), a is uint);
        One<object?>(register, (vm, count) => vm.reg = Apply(vm.reg, count));
        Many(two, (vm, args) => vm.reg = Apply(args[0], args[1]));
    }

    private static uint Pattern(object? value) => value switch
    {
        int number => unchecked((uint)number),
        double number => unchecked((uint)(long)number),
        _ => (uint)value!,
    };

    // Scripts can't compare or add an unsigned integer as they do their own numbers.
    private static object Number(uint bits, bool isUnsigned) => isUnsigned ? bits : bits > int.MaxValue ? (object)(double)bits : (int)bits;
}
