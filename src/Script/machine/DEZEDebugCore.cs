using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Facts about instructions by opcode, and how a listing explains those that prepare operands of others.</summary>
public class DEZEDebugCore : AirObject
{
    private const int EveryOther = 99;

    /// <summary>2 if the first operand names a variable, 99 if every second one does.</summary>
    public readonly Array readOgArgsDic = new();
    public readonly Array setterDic = new();

    /// <summary>1 for an instruction that writes another's only operand, 2 for one that writes one of several.</summary>
    public readonly Array isPreProcessParamDic = new()
    {
        [setToParam1] = 1,
        [setToParam2] = 2,
        [processRecParam2] = 1,
        [processRecParam3] = 2,
        [calculateParam3] = 1,
        [calculateParam4] = 2,
    };

    /// <summary>The captions of operands that are jump targets.</summary>
    public readonly Array isPositionDic = new();

    public DEZEDebugCore()
    {
        for (var code = 0; code <= snDiv2; code++)
        {
            if (OpcodeFacts.IsSlot(code, 0))
                readOgArgsDic[code] = code == msetN ? EveryOther : 2;
            if (OpcodeFacts.IsSetter(code))
                setterDic[code] = true;
        }
        const string Failed = "如失败跳到", End = "结束位置", Default = "default位置";
        Places("跳转", 0, [jmp1, subThread2, call1, subThread1, callN]);
        Places(Failed, 0, [judge0]);
        Places(Failed, 1, [if1, .. Enumerable.Range(ifeq1, 6)]);
        Places(Failed, 2, Enumerable.Range(ifeq2, 6));
        Places(Failed, 3, [if3]);
        Places(Failed, 1, [elseif1, .. Enumerable.Range(elseifeq1, 6)], End);
        Places(Failed, 2, Enumerable.Range(elseifeq2, 6), End);
        Places(Failed, 3, [elseif3], End);
        Places(End, 0, [else0, break0, continue0]);
        Places(End, 1, Enumerable.Range(ltForBreak1, 6));
        Places(End, 2, [loop1, .. Enumerable.Range(ltForBreak2, 6)]);
        Places(End, 3, [for3]);
        Places("循环头", 1, [endLoop0]);
        Places("循环头", 0, [endFors0]);
        Places("开始位置", 2, [endFor0]);
        Places("TRY块", 1, [try3], "CATCH块");
        Places("TRY块", 1, [try4], "CATCH块", "FINALLY块");
        Places(Default, 1, [switch0]);
        Places(Default, 2, [switch1]);
        Places("成立跳转", 2, [jeq3, jne3, jlt3, jgt3, jle3, jge3]);
        Places("为true跳转", 0, [rjet1]);
        Places("为false跳转", 0, [rjef1]);
    }

    /// <summary>Describes what an instruction writes into another one's operand, and records which instruction each operand comes from.</summary>
    public virtual string getMemoOfPreCalculate(
        GSVirtualMachine vm, int command, int instruction, Seq<int> lineList, object args, Array injections, bool runTime)
    {
        var list = args as Seq<object?> ?? [args];
        var target = WideCast.ToInt(list[0]);
        var injected = injections.getElement<Array>(target) ?? new();
        injections[target] = injected;
        var place = target == instruction + 1 ? $"下一行(#{target}L{lineList[target]})" : $"#{target}L{lineList[target]}";
        var position = 0;
        if (isPreProcessParamDic[command] is 2)
        {
            position = WideCast.ToInt(list[1]);
            place += $"位置[{position}]";
        }
        injected[position] = instruction;
        var names = new VariableNames(vm, instruction, runTime);
        return command switch
        {
            setToParam1 or setToParam2 => "注入" + place,
            processRecParam2 or processRecParam3 => $"计算{names.Path((Seq<object?>)list.Last!, WideCast.ToInt(((Seq<object?>)list.Last!)[0]))}，注入{place}",
            calculateParam3 or calculateParam4 =>
                $"{place}计算{place}：{string.Concat(((Seq<Seq<object?>>)list.Last!).Select(step => names.Step(step) + ","))}",
            _ => place,
        };
    }

    private void Places(string first, int position, IEnumerable<int> codes, params string[] next)
    {
        foreach (var code in codes)
        {
            var captions = new Array();
            for (var i = 0; i <= next.Length; i++)
                captions[position + i] = i == 0 ? first : next[i - 1];
            isPositionDic[code] = captions;
        }
    }
}
