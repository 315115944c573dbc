using as3;
using as3.loomMVC.gs;

/// <summary>Wakes the scripts that sleep: one tick for each step of the game, and none while it pauses.</summary>
internal sealed class ScriptClock
{
    private readonly List<Sleeper> _sleepers = [];
    private int _now;

    /// <summary>Makes the game's steps the default clock of all virtual machines.</summary>
    public static void Start()
    {
        GSVirtualMachine.defaultDriverOnFunc = new ActionClosure1<GSVirtualMachine>(null, vm => OEF.Instance.Scripts.Add(vm));
        GSVirtualMachine.defaultDriverOffFunc = new ActionClosure1<GSVirtualMachine>(null, vm => OEF.Instance.Scripts.Remove(vm));
    }

    public void Tick()
    {
        _now++;
        // Machines added meanwhile fell asleep in this step, and wait for the next one.
        for (int i = 0, count = _sleepers.Count; i < count; i++)
            if (_sleepers[i] is { Machine: { isPaused: false } machine } sleeper && sleeper.Since != _now)
                Tick(machine);
        _sleepers.RemoveAll(sleeper => sleeper.Machine is null);
    }

    private static void Tick(GSVirtualMachine machine)
    {
        try
        {
            machine.OEFEfficientShell();
        }
        catch (Exception failure)
        {
            if (machine.getCpu() is LogicCpu { context: { } run })
                run.Fail(failure);
            else
                Log.Error(failure.ToString());
        }
    }

    private void Add(GSVirtualMachine machine)
    {
        var sleeper = _sleepers.Find(sleeper => sleeper.Machine == machine);
        if (sleeper is null)
            _sleepers.Add(sleeper = new() { Machine = machine });
        sleeper.Since = _now;
    }

    private void Remove(GSVirtualMachine machine)
    {
        if (_sleepers.Find(sleeper => sleeper.Machine == machine) is { } sleeper)
            sleeper.Machine = null;
    }

    private sealed class Sleeper
    {
        public GSVirtualMachine? Machine;
        public int Since;
    }
}
