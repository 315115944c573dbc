using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Type tests, which need an exact match, and conversions.</summary>
internal static partial class InstructionSet
{
    private static void Types()
    {
        One<object?>(is1, (vm, type) => vm.reg = Is(vm.reg, type));
        Many(is2, (vm, args) => vm.reg = Is(args[0], args[1]));
        One<object?>(isnt1, (vm, type) => vm.reg = !Is(vm.reg, type));
        Many(isnt2, (vm, args) => vm.reg = !Is(args[0], args[1]));
        One<object?>(as1, (vm, type) => vm.reg = Is(vm.reg, type) ? vm.reg : null);
        Many(as2, (vm, args) => vm.reg = Is(args[0], args[1]) ? args[0] : null);

        Conversion(parseInt0, parseInt1, value => WideCast.ToInt(value));
        Conversion(parseNumber0, parseNumber1, value => WideCast.ToDouble(value));
        Conversion(parseString0, parseString1, TextForm.Of);
        None(isNaN0, vm => vm.reg = double.IsNaN(WideCast.ToDouble(vm.reg)));
        One<double>(isNaN1, (vm, number) => vm.reg = double.IsNaN(number));
    }

    private static void Conversion(int register, int operand, Func<object?, object> convert)
    {
        None(register, vm => vm.reg = convert(vm.reg));
        One<object?>(operand, (vm, value) => vm.reg = convert(value));
    }

    private static bool Is(object? value, object? type) => WideCast.isType(
        value ?? throw new NullReferenceException(), type as Type ?? FlashCore.getDefinitionByName((string)type!)!);
}
