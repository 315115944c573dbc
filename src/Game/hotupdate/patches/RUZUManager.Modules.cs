using System.Reflection;
using as3;

/// <summary>Patches that are classes of an assembly which is loaded at run time.</summary>
public partial class RUZUManager
{
    private const BindingFlags AnyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;

    /// <summary>The assembly that was loaded last.</summary>
    public Assembly? dll;

    /// <summary>Loads an assembly and optionally its debug symbols; when that fails, the one before stays.</summary>
    public virtual Assembly? LoadDll(string moduleFile, string? symbolFile)
    {
        try
        {
            var hasSymbols = File.Exists(symbolFile);
            if (File.Exists(moduleFile))
                dll = Assembly.Load(File.ReadAllBytes(moduleFile), hasSymbols ? File.ReadAllBytes(symbolFile!) : null);
            Log.Warning($"RUZU::已加载外部Assembly：{dll?.FullName}，pdb={hasSymbols}");
        }
        catch (Exception failure) when (failure is BadImageFormatException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"RUZU::加载DLL:{moduleFile}出错{failure.Message}\n{failure.StackTrace}");
        }
        return dll;
    }

    public virtual Assembly? LoadDllBytes(byte[] module, byte[]? symbols)
    {
        try
        {
            dll = Assembly.Load(module, symbols);
        }
        catch (BadImageFormatException failure)
        {
            Log.Error("RUZU::加载DLL bytes出错" + failure.Message);
        }
        return dll;
    }

    /// <summary>Loads an assembly from a file, a path or bytes; false when there was nothing to load.</summary>
    public virtual bool TrySetDll(object? identifier)
    {
        if (identifier is byte[] bytes)
            return Replaces(() => LoadDllBytes(bytes, null));
        var path = identifier switch
        {
            FileSystemInfo file => file.FullName,
            as3.flash.filesystem.File file => file.url,
            string text when Path.IsPathRooted(text) => text,
            string text => Path.Combine(Folders.Persistent, text),
            _ => null,
        };
        return File.Exists(path) && Replaces(() => LoadDll(path, null));
    }

    public virtual void SetDLL(object? identifier)
    {
        if (!TrySetDll(identifier))
            throw new ArgumentException("RUZU::设置DLL失败:" + (identifier is null ? " null" : identifier));
    }

    /// <summary>Creates an object with up to two arguments; undefined after a failure.</summary>
    public virtual object? TryCreateInstance(Type type, object? from, object? args) =>
        Try(() => type.GetConstructors().FirstOrDefault(), constructor => constructor.GetParameters().Length switch
        {
            0 => constructor.Invoke([]),
            1 => constructor.Invoke([args]),
            2 => constructor.Invoke([from, args]),
            _ => FlashCore.undefined,
        });

    public virtual object? TryCallStaticFunc(Type type, string label, object? from, object? args) =>
        Try(() => type.GetMethods(AnyStatic).FirstOrDefault(method => method.Name == label), method => method.GetParameters().Length switch
        {
            0 => method.Invoke(null, []),
            1 => method.Invoke(null, [args]),
            _ => method.Invoke(null, [from, args]),
        });

    private bool Replaces(Func<Assembly?> load)
    {
        var before = dll;
        return load() != before;
    }

    private object? RunModule(string className, string label, object? from, object? args) => dll?.GetType(className) is not { } type ? FlashCore.undefined
        : label == "" ? TryCreateInstance(type, from, args) : TryCallStaticFunc(type, label, from, args);

    // The search fails, too, when a member needs an assembly that is missing.
    private static object? Try<T>(Func<T?> find, Func<T, object?> call) where T : MethodBase
    {
        T? member = null;
        try
        {
            member = find();
            return member is null ? FlashCore.undefined : call(member);
        }
        catch (Exception failure)
        {
            Log.Error($"RUZU::{member?.DeclaringType}.{member?.Name}: {(failure.InnerException ?? failure).Message}");
            return FlashCore.undefined;
        }
    }
}
