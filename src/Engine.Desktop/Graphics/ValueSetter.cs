namespace Engine.Desktop;

/// <summary>Sets a program's uniforms. A renderer's own values have the highest priority, then those of its material, the environment and the global ones.</summary>
internal static class ValueSetter
{
    private static readonly int Tint = ShaderNames.IdOf("_Color");

    public static void Apply(ShaderProgram program, ShaderValues? material, ShaderValues? renderer, ShaderValues? environment = null)
    {
        // Values that this renderer doesn't set must not remain from the previous one.
        foreach (var wanted in program.MaterialValues)
            Apply(wanted, renderer?.Has(wanted.Id) == true ? renderer : material?.Has(wanted.Id) == true ? material : environment?.Has(wanted.Id) == true ? environment : Graphics.Globals);
    }

    private static void Apply(in MaterialValue wanted, ShaderValues source)
    {
        if (wanted.Unit is { } unit)
            ShaderProgram.SetTexture(unit, GpuTexture.Of(source.GetTexture(wanted.Id)));
        else if (wanted.IsMatrix)
            ShaderProgram.Set(wanted.Place, source.GetMatrix(wanted.Id));
        else
            ShaderProgram.Set(wanted, wanted.Id == Tint && !source.Has(Tint) ? new(1, 1, 1, 1) : source.GetVector(wanted.Id));
    }
}
