namespace as3.loomMVC.gs;

/// <summary>Executes host commands, which the script's virtual machine doesn't know; this base class has none.</summary>
public class GSCpu : AirObject
{
    protected GSVirtualMachine? vm;

    /// <summary>Executes a command, given by its name and operands; the result goes into the script's register.</summary>
    public virtual object? exec(Seq<object?> args, int numArgs) => throw new UnknownCommandError(TextForm.OrNull(args[0]));

    /// <summary>Whether every error ends the script. Otherwise, a script that has slept continues after the failed instruction.</summary>
    protected internal virtual bool EndsWithErrors => false;

    public virtual GSVirtualMachine? getVM() => vm;

    public virtual void setVM(GSVirtualMachine vm) => this.vm = vm;

    /// <summary>Writes to the variable that a script passed as an operand; does nothing if it passed a value.</summary>
    public virtual void setMemWithCpuOgArgs(int index, object? value)
    {
        if (vm!.HasVariableOperand)
            vm.setMemWithCpuOgArgs(this, index, value);
    }

    public virtual object? getReg() => vm!.getReg();

    public virtual void destroy() => vm = null;
}

/// <summary>A script has used an unknown command.</summary>
public sealed class UnknownCommandError(string? command) : Error("DEZE无法解释的命令" + command)
{
    public string? Command => command;
}
