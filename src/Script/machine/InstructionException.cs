namespace as3.loomMVC.gs;

/// <summary>Wraps an exception and names the instruction that caused it.</summary>
public class InstructionException(GSVirtualMachine vm, string instruction, Exception cause)
    : Exception($"{Innermost(cause).Message}\nBindingMethodClosure::类:{vm.GetType()} 方法:_{instruction} L{vm.getPrevLine()}", cause)
{
    private static Exception Innermost(Exception failure)
    {
        while (failure.InnerException is { } inner)
            failure = inner;
        return failure;
    }
}
