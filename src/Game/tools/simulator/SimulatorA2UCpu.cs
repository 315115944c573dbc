using as3;
using as3.loomMVC.gs;

/// <summary>Lets the editor's scripts send messages back to it.</summary>
public class SimulatorA2UCpu : GSCpu
{
    public override object? exec(Seq<object?> args, int numArgs)
    {
        switch (args[0] as string)
        {
            case "sendAlert":
                Partner.Manager<Q3AirManagerForSimulator>().SendArrayForced(Enum_SimulatorU2ACommand.ALERT, [args[1], numArgs > 2 ? args[2] : "提示"], -1);
                return null;
            case "clearConsole":
                return null;
            default:
                return base.exec(args, numArgs);
        }
    }
}
