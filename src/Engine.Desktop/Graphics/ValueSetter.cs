using System.Numerics;

namespace Engine.Desktop;

/// <summary>Gives a shader the named values of everybody: a renderer's own over its material's, over those of its surroundings, over the global ones.</summary>
internal static class ValueSetter
{
    public static void Apply(ShaderProgram program, ShaderValues? material, ShaderValues? own, ShaderValues? around = null)
    {
        // What the last user of the shader had set must not stay when the next one leaves it out.
        foreach (var name in program.MaterialNames)
            Apply(program, name, own?.Has(name) == true ? own : material?.Has(name) == true ? material : around?.Has(name) == true ? around : Graphics.Globals);
    }

    private static void Apply(ShaderProgram program, string name, ShaderValues source)
    {
        if (program.IsTexture(name))
        {
            program.SetTexture(name, GpuTexture.Of(source.GetTexture(name)));
            return;
        }
        if (program.IsMatrix(name))
        {
            program.Set(name, source.GetMatrix(name));
            return;
        }
        var value = name == "_Color" && !source.Has(name) ? new(1, 1, 1, 1) : source.GetVector(name);
        program.SetNamed(name, value);
    }
}
