using Lua;
using Lua.Runtime;

namespace Engine;

// Makes up for faults of the Lua package, which give scripts wrong values or hide what has failed. After a change of its version, WorkaroundTests names the
// workarounds that can go.
public sealed partial class LuaEnvironment
{
    private static readonly LuaValue Nothing = new LuaFunction("nothing", static (context, _) => new(context.Return()));

    private static readonly Prototype Return = new("return", 0, 0, 0, 1, false, [], [Instruction.Return(0, 1)], [], [0], [], []);

    private void WorkAroundLibrary()
    {
        var globals = State.Environment;
        var coroutines = globals["coroutine"].Read<LuaTable>();
        foreach (var (library, name) in new[] { (globals, "pcall"), (globals, "xpcall"), (coroutines, "create"), (coroutines, "wrap") })
            library[name] = Careful(library[name].Read<LuaFunction>());
        globals["string"].Read<LuaTable>()["rep"] = Function("string.rep", Repeat);
        ReportIndexedNil();
    }

    // A function of the package that calls its first argument. The two workarounds below also stand in ScriptCall.
    private static LuaFunction Careful(LuaFunction caller) => new(caller.Name, (context, token) =>
    {
        if (context.ArgumentCount > 0 && context.GetArgument(0).TryRead<LuaFunction>(out var function))
            context.State.Stack[context.FrameBase] = new LuaFunction(function.Name, async (call, stop) =>
            {
                var (state, bottom) = (call.State, call.FrameBase);
                try
                {
                    return await state.RunAsync(function, FillUp(state, function, call.ArgumentCount), call.ReturnFrameBase, stop).ConfigureAwait(false);
                }
                catch (Exception failure)
                {
                    KeepVariables(state, bottom);
                    // As it is, pcall would return the package's own stack trace, and the handler of xpcall would get nil.
                    if (NilIndex(failure as LuaRuntimeException) is { } message)
                        throw new LuaRuntimeException(state, message, 0);
                    throw;
                }
            });
        return context.State.RunAsync(caller, context.ArgumentCount, context.ReturnFrameBase, token);
    });

    // If a function with "..." gets fewer arguments than it names, it would read them from the wrong places.
    internal static int FillUp(LuaState state, LuaFunction function, int count)
    {
        for (; function is LuaClosure { Proto: { HasVariableArguments: true } code } && count < code.ParameterCount; count++)
            state.Stack.Push(LuaValue.Nil);
        return count;
    }

    // Functions that a failed call has made would go on with the variables of later calls. They get their own when a function returns below them, so one
    // does that here, with all that the call has left on the stack.
    internal static void KeepVariables(LuaState state, int bottom) =>
        state.RunAsync(new LuaClosure(state, Return), state.Stack.Count - bottom).GetAwaiter().GetResult();

    // The package's own fails at a number below 0, with which scripts pad a text that is long enough.
    private static int Repeat(LuaFunctionExecutionContext context)
    {
        var texts = Enumerable.Repeat(context.GetArgument<string>(0), Math.Max(0, (int)context.GetArgument<double>(1)));
        return context.Return(string.Join(context.HasArgument(2) ? context.GetArgument<string>(2) : "", texts));
    }

    // Where a function indexes an outer local that is nil, the package's own message is about another variable, or its lookup fails.
    private void ReportIndexedNil()
    {
        var index = Function("index", static context => throw new InvalidOperationException($"attempt to index a nil value with '{context.GetArgument(1)}'"));
        var metatable = new LuaTable();
        metatable["__index"] = metatable["__newindex"] = index;
        new ScriptFunction(this, State.Environment["debug"].Read<LuaTable>()["setmetatable"].Read<LuaFunction>()).Call(null, new ScriptTable(this, metatable));
    }

    /// <summary>The message for a table index that is nil, of which the package doesn't know the line; null for other failures.</summary>
    internal static string? NilIndex(LuaRuntimeException? failure) =>
        failure is { InnerException: ArgumentException cause, LuaTraceback.StackFrames: [.., { Function: LuaClosure { Proto: var code } }] }
            ? $"{code.ChunkName.TrimStart('@')}:{Math.Max(code.LineDefined, 1)}: {cause.Message}, in the function that begins here" : null;

    /// <summary>Corrects a compiled script.</summary>
    private static Prototype Correct(Prototype code)
    {
        var (steps, lines) = (new List<Instruction>(code.Code.ToArray()), new List<int>(code.LineInfo.ToArray()));
        for (var place = 1; place < code.Code.Length; place++)
        {
            if (steps[place].OpCode is OpCode.SetTable or OpCode.SetTabUp)
                steps[place] = WithCopy(code, place);
            if (steps[place] is not { OpCode: OpCode.VarArg, B: 0, A: var first })
                continue;
            // All of "..." would be followed by what an earlier calculation has left there, unless a call without results removes it. That stands
            // behind the function's end, so that no other jump changes.
            steps[place] = Instruction.Jmp(0, steps.Count - place - 1);
            steps.AddRange([Instruction.LoadK((byte)first, (uint)code.Constants.Length), Instruction.Call((byte)first, 1, 1), Instruction.VarArg((byte)first, 0)]);
            steps.Add(Instruction.Jmp(0, place - steps.Count));
            lines.AddRange([lines[place], lines[place], lines[place], lines[place]]);
        }
        return new(code.ChunkName, code.LineDefined, code.LastLineDefined, code.ParameterCount, code.MaxStackSize, code.HasVariableArguments,
            [.. code.Constants, Nothing], [.. steps], Array.ConvertAll(code.ChildPrototypes.ToArray(), Correct), [.. lines], code.LocalVariables.ToArray(), code.UpValues.ToArray());
    }

    // "list[n], n = 5, n + 1" sets n first, so the package copies the old n, but then doesn't use the copy.
    private static Instruction WithCopy(Prototype code, int place)
    {
        var (step, change) = (code.Code[place], code.Code[place - 1]);
        // After "isFull and 1 or n" there is a jump.
        if (change.OpCode == OpCode.Jmp && place > 1)
            change = code.Code[place - 2];
        var (copying, changed) = change.OpCode == OpCode.SetUpVal ? (OpCode.GetUpVal, change.B) : (OpCode.Move, change.A);
        var isKey = copying == OpCode.Move && step.B == changed;
        var isTable = step.A == changed && (copying, step.OpCode) is (OpCode.Move, OpCode.SetTable) or (OpCode.GetUpVal, OpCode.SetTabUp);
        if (!isKey && !isTable || copying == OpCode.Move && !Instruction.TestAMode(change.OpCode) || Instruction.IsConstant(step.C))
            return step;
        // The copy lies above all locals and below whatever has been calculated since.
        var (locals, lowest) = (code.LocalVariables.ToArray().Count(local => local.StartPc <= place && place < local.EndPc), step.C);
        for (var before = place - 2; before >= 0; before--)
        {
            var copy = code.Code[before];
            if (!Instruction.TestAMode(copy.OpCode) || copy.A < locals || copy.A >= lowest)
                continue;
            lowest = copy.A;
            // One that a jump may skip is the last part of a value such as "size or n".
            if (copy.OpCode == copying && copy.B == changed && code.Code[Math.Max(0, before - 1)] is not { OpCode: OpCode.Jmp, SBx: 1 })
                return new() { OpCode = isTable ? OpCode.SetTable : step.OpCode, A = isTable ? lowest : step.A, B = isKey ? lowest : step.B, C = step.C };
        }
        return step;
    }
}
