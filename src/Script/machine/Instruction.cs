namespace as3.loomMVC.gs;

/// <summary>One instruction bound to the machine that runs it.</summary>
internal sealed class Instruction(GSVirtualMachine vm, int code, Action<GSVirtualMachine, object?> action) : MethodClosure
{
    public void Run(object? operand)
    {
        try
        {
            action(vm, operand);
        }
        catch (Exception failure) when (failure is not Error and not InstructionException)
        {
            throw new InstructionException(vm, Mnemonics.NamesOf(code).LastOrDefault("cpuExec0"), failure);
        }
    }

    protected override object? Run(object? thisObject, object?[] arguments)
    {
        Run(arguments.FirstOrDefault());
        return null;
    }
}
