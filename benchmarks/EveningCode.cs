using System.Collections.Concurrent;
using System.Diagnostics.Tracing;
using System.Reflection;
using System.Reflection.Emit;

namespace Bench;

/// <summary>
/// Records the methods that an evening of play uses. The title screen JIT-compiles them in advance, and publishing compiles the generic ones
/// ahead of time, most of which the compiler doesn't find by itself. Otherwise, each would cause a long frame at its first use.
/// Methods in the existing list are compiled in this run too, and so stay in the new one: no two evenings offer the same cards.
/// </summary>
internal sealed class EveningCode : EventListener
{
    private const string Profile = "src/Game/evening.mibc";

    // The runtime's events about JIT compilation, including the exact types.
    private const EventKeywords Compiling = (EventKeywords)(0x10 | 0x4000000000);

    private readonly ConcurrentDictionary<(ulong Method, ulong Type), bool> _compiled = [];

    public static bool Handle(string[] args)
    {
        if (args is not ["evening"])
            return false;
        // Precompiled methods of the runtime would be missing, and publishing compiles the runtime again.
        Environment.SetEnvironmentVariable("DOTNET_ReadyToRun", "0");
        using var home = new PlayersHome();
        home.Play(EveningRun.Name, Path.GetFullPath(Profile));
        return true;
    }

    /// <summary>Writes a profile in the compiler's format: an assembly that lists groups of methods, here a single one.</summary>
    public void Write(string file)
    {
        var assembly = new PersistedAssemblyBuilder(new("evening"), typeof(object).Assembly);
        var module = assembly.DefineDynamicModule("evening");
        var evening = module.DefineGlobalMethod("Evening", MethodAttributes.Public | MethodAttributes.Static, null, null);
        var groups = module.DefineGlobalMethod("AssemblyDictionary", MethodAttributes.Public | MethodAttributes.Static, null, null);
        groups.GetILGenerator().Emit(OpCodes.Ldstr, typeof(object).Assembly.GetName().Name!);
        List(groups, [module.GetMethodMetadataToken(evening)]);
        var methods = _compiled.Keys.Select(Find).Where(IsWanted).ToLookup(static method => method is ConstructorInfo { IsStatic: true });
        List(evening, methods[false].Select(method => method is ConstructorInfo made
            ? module.GetMethodMetadataToken(made)
            : module.GetMethodMetadataToken((MethodInfo)method)));
        // The runtime doesn't find static constructors by their names.
        var initializers = module.DefineGlobalMethod("StaticConstructors", MethodAttributes.Public | MethodAttributes.Static, null, null);
        List(initializers, methods[true].Select(method => module.GetTypeMetadataToken(method.DeclaringType!)));
        module.CreateGlobalFunctions();
        assembly.Save(file);
    }

    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name == "Microsoft-Windows-DotNETRuntime")
            EnableEvents(eventSource, EventLevel.Verbose, Compiling);
    }

    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        if (eventData is { EventName: "MethodDetails", Payload: [ulong method, ulong type, ..] })
            _compiled[(method, type)] = true;
    }

    private static void List(MethodBuilder list, IEnumerable<int> entries)
    {
        var code = list.GetILGenerator();
        foreach (var entry in entries)
        {
            code.Emit(OpCodes.Ldtoken, entry);
            code.Emit(OpCodes.Pop);
        }
        code.Emit(OpCodes.Ret);
    }

    private static MethodBase Find((ulong Method, ulong Type) place) =>
        MethodBase.GetMethodFromHandle(RuntimeMethodHandle.FromIntPtr((nint)place.Method), RuntimeTypeHandle.FromIntPtr((nint)place.Type))!;

    private static bool IsWanted(MethodBase method)
    {
        Type?[] types = [method.DeclaringType, .. method.DeclaringType?.GetGenericArguments() ?? [], .. method.IsGenericMethod ? method.GetGenericArguments() : []];
        return !types.Any(static type => type?.Assembly == typeof(EveningCode).Assembly);
    }
}
