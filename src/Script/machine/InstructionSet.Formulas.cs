using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Formulas as operands: evaluated on a stack, with the result written into the operand of a later instruction.</summary>
internal static partial class InstructionSet
{
    private static void Formulas()
    {
        Many(calculateParam3, (vm, args) => vm.argsList[Slot(args)] = Calculate(vm, Slot(args, 1), args[2]));
        Many(calculateParam4, (vm, args) => Inject(vm, Slot(args), Slot(args, 1), Calculate(vm, Slot(args, 2), args[3])));
    }

    private static object? Calculate(GSVirtualMachine vm, int steps, object? formula)
    {
        // Must be re-entrant: reading a value may call a function of the script that uses formulas, too.
        var stack = vm.FormulaStack;
        var below = stack.Count;
        foreach (var step in ((Seq<Seq<object?>>)formula!).Take(steps))
            switch (Slot(step))
            {
                case Enum_GSFormularCommand.push1:
                    stack.Push(step[1]);
                    break;
                case Enum_GSFormularCommand.pushv1:
                    stack.Push(vm.localStack[Slot(step, 1)]);
                    break;
                case Enum_GSFormularCommand.pushReg0:
                    stack.Push(vm.reg);
                    break;
                case Enum_GSFormularCommand.pushRec1:
                    stack.Push(Walk(vm.localStack[Slot(step, 2)], step, 3, Slot(step, 1)));
                    break;
                case var operation:
                    var b = stack.Pop();
                    var a = stack.Pop();
                    stack.Push(operation == Enum_GSFormularCommand.add0 ? WideCast.add(a, b) : Combine(operation, WideCast.ToDouble(a), WideCast.ToDouble(b)));
                    break;
            }
        var result = stack.Pop();
        while (stack.Count > below)
            result = stack.Pop();
        return result;
    }

    private static double Combine(int operation, double a, double b) => operation switch
    {
        Enum_GSFormularCommand.sub0 => a - b,
        Enum_GSFormularCommand.mul0 => a * b,
        Enum_GSFormularCommand.div0 => a / b,
        Enum_GSFormularCommand.mod0 => a % b,
        _ => throw new NullReferenceException($"No step of formulas has the number {operation}."),
    };
}
