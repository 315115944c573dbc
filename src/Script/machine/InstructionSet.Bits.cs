using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Bitwise operations on unsigned integers.</summary>
internal static partial class InstructionSet
{
    private static void Bits()
    {
        Mask(b_and1, b_and2, (a, b) => a & b);
        Mask(b_or1, b_or2, (a, b) => a | b);
        Mask(b_xor1, b_xor2, (a, b) => a ^ b);
        Shift(b_left1, b_left2, (a, count) => a << count);
        Shift(b_right1, b_right2, (a, count) => a >> count);
        Many(b_uright2, (vm, args) => vm.reg = (uint)args[0]! >> WideCast.ToInt(args[1]));
    }

    private static void Mask(int register, int two, Func<uint, uint, uint> apply)
    {
        One<uint>(register, (vm, mask) => vm.reg = apply((uint)vm.reg!, mask));
        Many(two, (vm, args) => vm.reg = apply((uint)args[0]!, (uint)args[1]!));
    }

    private static void Shift(int register, int two, Func<uint, int, uint> apply)
    {
        One<int>(register, (vm, count) => vm.reg = apply((uint)vm.reg!, count));
        Many(two, (vm, args) => vm.reg = apply((uint)args[0]!, WideCast.ToInt(args[1])));
    }
}
