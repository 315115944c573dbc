namespace as3.loomMVC.gs;

/// <summary>Access to variables, by slot for instructions and by name for the host.</summary>
public partial class GSVirtualMachine
{
    /// <summary>The variables; functions of one script share them.</summary>
    public Seq<object?> localStack;

    // Variables that were set while nothing was running; the next run starts with them.
    private AS3DynamicObject? _pendingVariables;

    public virtual object? getReg() => reg;

    /// <summary>Sets the register: that of a paused run, if there is one, since it is waiting for a result.</summary>
    public virtual void setReg(object? value)
    {
        if (WaitingBelow is { } waiting)
            waiting.Run.Register = value;
        else
            reg = value;
    }

    /// <summary>Sets a variable, whose name starts with "$".</summary>
    public virtual void setMem(string key, object? value)
    {
        if (!key.StartsWith('$'))
            throw new Error("DEZE:setMem的key必须以$开头");
        if (_script is null || !running)
        {
            (_pendingVariables ??= new()).Add(key, value);
            return;
        }
        var known = globalStringPool!.ContainsKey(key);
        SetNamed(key, value);
        if (!known)
            Meta["stackSize"] = localStack.Length;
    }

    public virtual object? getMem(string key)
    {
        if (_script is null)
            return _pendingVariables?[key];
        return globalStringPool!.ContainsKey(key) ? localStack[globalStringPool.getInt(key)] : null;
    }

    public virtual void setMemByStackIndex(int index, object? value)
    {
        if (_script is null)
            throw new Error("尚未加载脚本");
        localStack[index] = value;
    }

    public virtual object? getMemByStackIndex(int index) => localStack[index];

    /// <summary>Passes arguments to a function of the script.</summary>
    public virtual void setParamsWithArray(Array args)
    {
        for (var i = 0; i < args.Length; i++)
            setMem("$__param" + i.ToString(CultureInfo.InvariantCulture), args.getObject(i));
    }

    /// <summary>Writes to the variable behind an operand of the current instruction, if there is one.</summary>
    public virtual void setMemWithCpuOgArgs(GSCpu cpu, int index, object? value)
    {
        var fill = (Seq<int>)(typesList[_position - 1] ?? throw new NullReferenceException());
        for (var i = 1; i < fill[0]; i += 2)
            if (fill[i] == index)
            {
                localStack[fill[i + 1]] = value;
                return;
            }
    }

    /// <summary>Whether any operand of the current instruction is a variable.</summary>
    internal bool HasVariableOperand => typesList[_position - 1] is Seq<int>;

    /// <summary>
    /// Sets a variable by name. A new one gets the slot after all others, including those that other machines have added to
    /// the same script.
    /// </summary>
    internal void SetNamed(string name, object? value)
    {
        if (!globalStringPool!.ContainsKey(name))
        {
            var end = globalStringPool.Values.Select(WideCast.ToInt).DefaultIfEmpty(-1).Max() + 1;
            globalStringPool[name] = System.Math.Max(end, System.Math.Max(localStack.Length, Meta.getInt("stackSize")));
        }
        localStack[globalStringPool.getInt(name)] = value;
    }
}
