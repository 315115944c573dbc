using System.Numerics;

namespace Engine.Desktop;

/// <summary>Gives a shader the named values of everybody, a renderer's own over its material's over the global ones.</summary>
internal static class ValueSetter
{
    public static void Apply(ShaderProgram program, ShaderValues? material, ShaderValues? own)
    {
        // What the last user of the shader had set must not stay when the next one leaves it out.
        foreach (var name in program.MaterialNames)
            Apply(program, name, material, own);
    }

    private static void Apply(ShaderProgram program, string name, ShaderValues? material, ShaderValues? own)
    {
        var source = own?.Has(name) == true ? own : material?.Has(name) == true ? material : Graphics.Globals.Has(name) ? Graphics.Globals : null;
        if (program.IsTexture(name))
        {
            program.SetTexture(name, GpuTexture.Of(source?.GetTexture(name)));
            return;
        }
        if (program.IsMatrix(name))
        {
            program.Set(name, source?.GetMatrix(name) ?? Matrix4x4.Identity);
            return;
        }
        var value = source?.GetVector(name) ?? (name == "_Color" ? new Vector4(1, 1, 1, 1) : default);
        program.SetNamed(name, value);
    }
}
