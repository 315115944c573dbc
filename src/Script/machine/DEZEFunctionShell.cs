namespace as3.loomMVC.gs;

/// <summary>Wraps a function of a script as a callback; captures the current script and its object.</summary>
public class DEZEFunctionShell(GSVirtualMachine vm, int entry) : AirObject
{
    public int callbackPtr = entry;
    public GSVirtualMachine vm = vm;
    public Seq<object?>? saveScript = vm.script;
    public object? saveThis = vm.thisObj;

    public virtual object? onCall(object?[] args) =>
        vm.destroied ? true : vm.runScript(saveScript, callbackPtr, saveThis, true, (Array)args);

    public virtual object? onCall1(object? a) => onCall([a]);
    public virtual object? onCall2(object? a, object? b) => onCall([a, b]);
    public virtual object? onCall3(object? a, object? b, object? c) => onCall([a, b, c]);

    public virtual MethodClosure getCallback(int numParams) => numParams switch
    {
        1 => new FunctionClosure1<object?, object?>(this, onCall1),
        2 => new FunctionClosure2<object?, object?, object?>(this, onCall2),
        3 => new FunctionClosure3<object?, object?, object?, object?>(this, onCall3),
        _ => new ShellClosure(this),
    };

    // Takes any number of arguments, separately or as one array.
    private sealed class ShellClosure : MethodClosure
    {
        private readonly DEZEFunctionShell _shell;

        public ShellClosure(DEZEFunctionShell shell) => (_shell, _length, saveSelf, functionName) = (shell, 1, shell, nameof(onCall));

        protected override object? Run(object? thisObject, object?[] arguments) =>
            _shell.onCall(arguments is [object?[] list] ? list : arguments);
    }
}
