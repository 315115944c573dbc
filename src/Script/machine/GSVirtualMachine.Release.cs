namespace as3.loomMVC.gs;

/// <summary>
/// Operands belong to the script and keep the values of their last run; these methods release them.
/// </summary>
public partial class GSVirtualMachine
{
    /// <summary>Releases all variables, and the operands' values in all functions that have run.</summary>
    public virtual void releaseDirtyDic(Seq<object?>? script = null)
    {
        localStack.Length = 0;
        script ??= _script;
        if (script is null)
            return;
        var meta = AssembledScript.Meta(script);
        if (meta["dirtyList"] is not Array { Length: > 0 } dirty)
            return;
        var isRecorded = meta["quotePositions"] is Array;
        var released = isRecorded ? dirty.Keys.Sum(line => clearScriptSharedArgs(script, line)) : clearScriptSharedArgs(script);
        if (isRecorded && released == 0)
            return;
        if (echoOn)
            FlashCore.trace($"DEZE::releaseDirtyDic:释放了{dirty.Keys.Count}个位置下{released}个变量");
        meta["dirtyList"] = null;
    }

    /// <summary>Releases the operands' values in the function at a label, or in all; returns their number.</summary>
    public virtual int clearScriptSharedArgs(Seq<object?> script, object? label = null)
    {
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        if (label is string name)
            label = AssembledScript.Labels(script)[name];
        if (AssembledScript.Meta(script)["quotePositions"] is Array positions)
        {
            var lists = WideCast.ToBoolean(label) ? [positions.getObject(WideCast.ToInt(label))] : positions.Values.ToArray();
            var released = 0;
            foreach (var pairs in lists.OfType<Seq<int>>())
                for (var i = 0; i < pairs.Length; i += 2, released++)
                    Release(operands, pairs[i], pairs[i + 1]);
            return released;
        }
        if (WideCast.ToBoolean(label))
            throw new Error(Error.Unsupported);
        ReleaseAll(script, operands);
        return 0;
    }

    public virtual int tryClearSharedArgs(Seq<object?>? script, object? label = null) => TryClear(script, label, error =>
        "DEZE清理数据错误，此错误只会在测试环境报出，请转告维护者。信息：" + AssembledScript.Meta(script!).getString("name"));

    public virtual int tryClearScriptSharedArgs(Seq<object?>? script, object? label = null) => TryClear(script, label, error =>
    {
        var detail = AssembledScript.Meta(script!).getString("name") + "\n" + error.getStackTrace();
        FlashCore.trace("DEZE, clearError。信息=" + detail);
        return "DEZE, clearError, 此bug只会在调试环境报出，请报告维护者，信息=" + detail;
    });

    private int TryClear(Seq<object?>? script, object? label, Func<Error, string> describe)
    {
        if (script is null)
            return -2;
        try
        {
            return clearScriptSharedArgs(script, label);
        }
        catch (Error error)
        {
            LMVCRLogDebugger.fatalError(describe(error));
            return -1;
        }
    }

    private static void ReleaseAll(Seq<object?> script, Seq<object?> operands)
    {
        var codes = AssembledScript.CodesOf(script);
        var counts = (Seq<int>)script[AssembledScript.Counts]!;
        var fills = (Seq<object?>)script[AssembledScript.Fills]!;
        for (var i = 0; i < codes.Length; i++)
        {
            // Values that the instruction has written into the operands of a later one.
            if (counts[i] > 0)
                ReleaseTarget(codes[i], operands, operands[i]);
            if (fills[i] is not Seq<int> fill)
                continue;
            if (counts[i] == 1)
                operands[i] = null;
            else
                for (var k = 1; k < fill[0]; k += 2)
                    Release(operands, i, fill[k]);
        }
    }

    private static void ReleaseTarget(int code, Seq<object?> operands, object? own)
    {
        int At(int index) => WideCast.ToInt(FRef.getProperty(own, index));
        switch (code)
        {
            case Enum_GSCmd.setToParam1:
                Release(operands, WideCast.ToInt(own), -1);
                break;
            case Enum_GSCmd.setToParam2 or Enum_GSCmd.processRecParam3 or Enum_GSCmd.calculateParam4:
                Release(operands, At(0), At(1));
                break;
            case Enum_GSCmd.processRecParam2 or Enum_GSCmd.calculateParam3:
                Release(operands, At(0), -1);
                break;
        }
    }

    private static void Release(Seq<object?> operands, int instruction, int position)
    {
        if (position == -1)
            operands[instruction] = null;
        else if (operands[instruction] is Seq<object?> list)
            list[position] = null;
    }
}
