using System.Runtime.InteropServices;
using Engine.Desktop;

namespace Bench;

/// <summary>Excludes the graphics driver's own work from measurements.</summary>
public static unsafe class SilentDriver
{
    private static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> _upload;

    /// <summary>Permanently replaces the chosen OpenGL functions by no-ops, if they return nothing.</summary>
    public static void Replace(Func<string, bool> which)
    {
        foreach (var call in typeof(GL).GetFields().Where(field => !field.IsLiteral && field.FieldType.GetFunctionPointerReturnType() == typeof(void) && which(field.Name)))
            call.SetValue(null, (nint)(delegate* unmanaged<void>)&Nothing);
    }

    /// <summary>Permanently leaves textures without pixels, which are only drawn into, without memory.</summary>
    public static void SkipEmptyTextures()
    {
        _upload = GL.TexImage2D;
        GL.TexImage2D = &Upload;
    }

    [UnmanagedCallersOnly]
    private static void Nothing() { }

    [UnmanagedCallersOnly]
    private static void Upload(uint target, int level, int kept, int width, int height, int border, uint given, uint kind, void* pixels)
    {
        if (pixels is not null)
            _upload(target, level, kept, width, height, border, given, kind, pixels);
    }
}
