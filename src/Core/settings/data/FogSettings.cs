/*
 * Stores a scene's fog: a switch, a mode, a colour, a density and two distances. Create builds a
 * record, Clear resets one, and CopyValues takes values from an IFogSettings. The switch is
 * independent of the rest, so turning fog off keeps the other values.
 */
using Engine;
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The fog of a scene.</summary>
public sealed class FogSettings : JsonData<FogSettings>, IFogSettings
{
    [GenericField("开启", GUIOperateOptions.GenericField)]
    public bool fog;

    /// <summary>
    /// FogMode starts at 1, so without this initializer a new record would hold 0, which names no
    /// mode.
    /// </summary>
    [GenericField("模式", GUIOperateOptions.GenericField)]
    public FogMode mode = FogMode.Linear;

    [GenericField("颜色", GUIOperateOptions.GenericField)]
    public Color color;

    [GenericField("浓度", GUIOperateOptions.GenericField)]
    public float density;

    [GenericField("起始距离", GUIOperateOptions.GenericField)]
    public float startDistance;

    [GenericField("结束距离", GUIOperateOptions.GenericField)]
    public float endDistance;

    public FogMode Mode => mode;
    public bool Fog => fog;
    public Color Color => color;
    public float Density => density;
    public float StartDistance => startDistance;
    public float EndDistance => endDistance;

    public static FogSettings Create() => new();

    /// <summary>
    /// The last three arguments are all floats, so a swap would compile unnoticed: density, then
    /// start, then end.
    /// </summary>
    public static FogSettings Create(FogMode mode, bool fog, Color color, float density, float startDistance, float endDistance) => new()
    {
        mode = mode,
        fog = fog,
        color = color,
        density = density,
        startDistance = startDistance,
        endDistance = endDistance,
    };

    public override void Clear()
    {
        base.Clear();
        fog = default;
        // Set by name, because default would give 0, which is not a member of FogMode.
        mode = FogMode.Linear;
        color = default;
        density = default;
        startDistance = default;
        endDistance = default;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        // Leaves the fields unchanged if the data doesn't offer fog values, null included.
        if (data is not IFogSettings other)
            return;
        mode = UpdateValue(mode, other.Mode, import);
        fog = UpdateValue(fog, other.Fog, import);
        color = UpdateValue(color, other.Color, import);
        density = UpdateValue(density, other.Density, import);
        startDistance = UpdateValue(startDistance, other.StartDistance, import);
        endDistance = UpdateValue(endDistance, other.EndDistance, import);
    }
}
