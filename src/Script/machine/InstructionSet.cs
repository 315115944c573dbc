using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>
/// The implementation of each instruction. The digit in a name is the number of operands; the same word with one fewer
/// uses the register as the first operand. A slot is the index of a variable.
/// </summary>
internal static partial class InstructionSet
{
    private const int Size = 767;

    private static readonly Dictionary<int, Action<GSVirtualMachine, object?>> All = [];

    static InstructionSet()
    {
        Memory();
        Members();
        Types();
        Arithmetic();
        Bits();
        Numbers();
        Conditions();
        Loops();
        Functions();
        Run();
        Construction();
        CallsOnValues();
        Formulas();
    }

    public static Seq<MethodClosure?> For(GSVirtualMachine vm)
    {
        var set = new Seq<MethodClosure?>(null, Size);
        foreach (var (code, action) in All)
            set[code] = new Instruction(vm, code, action);
        return set;
    }

    private static void None(int code, Action<GSVirtualMachine> action) => All[code] = (vm, _) => action(vm);

    private static void One<T>(int code, Action<GSVirtualMachine, T> action) => All[code] = (vm, operand) => action(vm, Read<T>(operand));

    private static void Many(int code, Action<GSVirtualMachine, Seq<object?>> action) =>
        All[code] = (vm, operands) => action(vm, (Seq<object?>)operands!);

    // Converts other numbers if a double is expected, nothing else.
    private static T Read<T>(object? operand) => typeof(T) == typeof(double) && operand is int or uint or long or float
        ? (T)(object)Convert.ToDouble(operand, CultureInfo.InvariantCulture)
        : (T)operand!;

    private static int Slot(Seq<object?> operands, int index = 0) => WideCast.ToInt(operands[index]);

    private static object? Walk(object? from, Seq<object?> keys, int start, int end)
    {
        for (var i = start; i < end; i++)
            from = FRef.getProperty(from, keys[i]);
        return from;
    }

    private static void Store(GSVirtualMachine vm, int slot, object? value) => vm.localStack[slot] = vm.reg = value;
}
