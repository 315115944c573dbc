using System.Runtime.InteropServices;
using Engine.Desktop;

namespace Bench;

/// <summary>Takes the graphics driver's own work out of what is measured.</summary>
public static unsafe class SilentDriver
{
    /// <summary>Replaces the calls of these names that return nothing by empty ones, for good.</summary>
    public static void Replace(Func<string, bool> which)
    {
        foreach (var call in typeof(GL).GetFields().Where(field => !field.IsLiteral && field.FieldType.GetFunctionPointerReturnType() == typeof(void) && which(field.Name)))
            call.SetValue(null, (nint)(delegate* unmanaged<void>)&Nothing);
    }

    [UnmanagedCallersOnly]
    private static void Nothing() { }
}
