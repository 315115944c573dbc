using System.Runtime.InteropServices;
using Engine.Desktop;

namespace Bench;

/// <summary>Excludes the graphics driver's own work from measurements.</summary>
public static unsafe class SilentDriver
{
    /// <summary>Permanently replaces the chosen OpenGL functions by no-ops, if they return nothing.</summary>
    public static void Replace(Func<string, bool> which)
    {
        foreach (var call in typeof(GL).GetFields().Where(field => !field.IsLiteral && field.FieldType.GetFunctionPointerReturnType() == typeof(void) && which(field.Name)))
            call.SetValue(null, (nint)(delegate* unmanaged<void>)&Nothing);
    }

    [UnmanagedCallersOnly]
    private static void Nothing() { }
}
