using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Sleep, pause, errors, sub-threads and host commands.</summary>
internal static partial class InstructionSet
{
    // The opcode of host commands in the oldest scripts; it has no name.
    private const int Host = 0;

    private static void Run()
    {
        None(sleep0, vm => vm.Sleep(WideCast.ToInt(vm.reg)));
        One<double>(sleep1, (vm, ticks) => vm.Sleep(Convert.ToInt32(ticks)));
        None(pause0, vm => vm.PauseOnce());
        None(breakPoint0, vm => vm.pause());
        One<object?>(throw1, (vm, value) => throw (value is string text ? new Error(text) : (Error)(value ?? throw new NullReferenceException())));
        One<int>(subThread1, (vm, start) => vm.subThread(start));
        Many(subThread2, (vm, args) => vm.subThread(Slot(args), null, WideCast.ToBoolean(args[1])));
        foreach (var code in new[] { Host, intN })
            Many(code, (vm, args) => vm.Command(args));
    }
}
