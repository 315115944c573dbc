namespace as3.loomMVC.gs;

/// <summary>Wraps an exception and names the instruction that caused it.</summary>
public class InstructionException(GSVirtualMachine vm, string instruction, Exception cause)
    : Exception($"{cause.GetBaseException().Message}\nBindingMethodClosure::类:{vm.GetType()} 方法:_{instruction} L{vm.getPrevLine()}", cause);
