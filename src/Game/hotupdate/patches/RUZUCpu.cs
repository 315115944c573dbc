using as3;
using as3.loomMVC.gs;

/// <summary>Lets a patch script skip the step that called it, and register scripts for other break points.</summary>
public class RUZUCpu : GSCpu
{
    public override object? exec(Seq<object?> args, int numArgs)
    {
        switch (args[0]?.ToString()?.ToLowerInvariant())
        {
            case "cachescript":
                RUZUManager.Instance!.AddPatch(args[1]?.ToString(), RUZUManager.PATCH_TYPE_COM_GS, args[2]?.ToString() ?? "");
                return null;
            case "override" or "setbreakflag":
                RUZUManager.Instance!.SetBreakFlag(this);
                return null;
            default:
                return getReg();
        }
    }
}
