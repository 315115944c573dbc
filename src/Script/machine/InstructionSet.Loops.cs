using System.Collections;
using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Loops over numbers and keys, and switch statements.</summary>
internal static partial class InstructionSet
{
    private static void Loops()
    {
        None(loop0, vm => { });
        Many(loop1, (vm, args) =>
        {
            if (WideCast.ToDouble(args[0]) <= 0)
                vm._position = Slot(args, 2);
            else
                vm.localStack[Slot(args, 1)] = args[0];
        });
        Many(endLoop0, (vm, args) =>
        {
            var left = (int)vm.localStack[Slot(args)]! - 1;
            vm.localStack[Slot(args)] = left;
            JumpIf(vm, left >= 1, args[1]);
        });
        Many(for3, (vm, args) =>
        {
            var start = WideCast.ToInt(args[1]);
            vm.localStack[Slot(args)] = start;
            JumpIf(vm, WideCast.ToDouble(args[2]) <= start, args[3]);
        });
        Many(endFor0, (vm, args) =>
        {
            var next = unchecked((int)vm.localStack[Slot(args)]! + 1);
            vm.localStack[Slot(args)] = next;
            JumpIf(vm, WideCast.ToDouble(args[1]) > next, args[2]);
        });
        Many(fors1, (vm, args) =>
        {
            var keys = new Array();
            foreach (var key in Keys(vm.reg))
                keys.push([key]);
            if (keys.Length == 0)
                vm._position = Slot(args, 2);
            else
                vm.StartFors(Slot(args), Slot(args, 1), keys);
        });
        Many(endFors0, (vm, args) => JumpIf(vm, vm.NextFors(Slot(args, 1)), args[0]));

        Many(synfors1, (vm, args) =>
        {
            var (slot, exit) = (Slot(args), Slot(args, 2));
            foreach (var key in Keys(vm.reg))
                if (!Body(vm, slot, key, exit))
                    return;
            vm._position = exit;
        });
        Many(synfor3, (vm, args) =>
        {
            var (slot, exit) = (Slot(args), Slot(args, 3));
            for (int i = WideCast.ToInt(args[1]), end = WideCast.ToInt(args[2]); i < end; i++)
                if (!Body(vm, slot, i, exit))
                    return;
            vm._position = exit;
        });

        One<int>(break0, (vm, target) => vm._position = target);
        One<int>(continue0, (vm, target) => vm._position = target - 1);

        Many(switch0, (vm, args) => Switch(vm, vm.reg, args[0], args[1]));
        Many(switch1, (vm, args) => Switch(vm, args[0], args[1], args[2]));
    }

    private static IEnumerable Keys(object? collection) => (IEnumerable)FRef.getProperty(collection, "Keys")!;

    // Runs the body of a loop synchronously, including the functions it calls; returns false if the loop was left early.
    private static bool Body(GSVirtualMachine vm, int slot, object? value, int exit)
    {
        var (start, depth) = (vm._position, vm.Depth);
        vm.localStack[slot] = value;
        // The body's own try statements belong to this depth.
        while (vm.running && (vm.Depth > depth || (vm.Depth == depth && vm._position >= start && vm._position < exit - 1)))
            vm.StepGuarded(depth - 1);
        if (!vm.running || vm.Depth < depth || vm._position != exit - 1)
            return false;
        vm._position = start;
        return true;
    }

    private static void Switch(GSVirtualMachine vm, object? value, object? cases, object? otherwise)
    {
        var target = ((AS3Dictionary)(cases ?? throw new NullReferenceException())).getObject(value);
        vm._position = WideCast.ToInt(WideCast.ToBoolean(target) ? target : otherwise);
    }
}
