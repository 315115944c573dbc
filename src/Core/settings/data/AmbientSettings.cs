/*
 * Stores a scene's ambient light in public fields, which carry the editor attributes, and exposes
 * them read-only through IAmbientSettings. Create fills a new record, Clear puts one back to its
 * starting state, and CopyValues takes values from any implementation of the interface. A new
 * field has to be added to Clear and CopyValues, or it would survive a reset and be lost in a
 * copy.
 */
using Engine;
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The ambient light of a scene.</summary>
public sealed class AmbientSettings : JsonData<AmbientSettings>, IAmbientSettings
{
    [GenericField("模式", GUIOperateOptions.GenericField)]
    public AmbientMode mode;

    [GenericField("侧面颜色", GUIOperateOptions.GenericField)]
    public Color equatorColor;

    [GenericField("地面颜色", GUIOperateOptions.GenericField)]
    public Color groundColor;

    [GenericField("天空颜色", GUIOperateOptions.GenericField)]
    public Color skyColor;

    [GenericField("环境光", GUIOperateOptions.GenericField)]
    public Color light;

    [GenericField("强度", GUIOperateOptions.GenericField)]
    public float intensity;

    public AmbientMode Mode => mode;
    public Color EquatorColor => equatorColor;
    public Color GroundColor => groundColor;
    public Color SkyColor => skyColor;
    public Color Light => light;
    public float Intensity => intensity;

    public static AmbientSettings Create() => new();

    /// <summary>
    /// Four colours follow one another, so a swapped pair still compiles; keep to the order
    /// equator, ground, sky, light.
    /// </summary>
    public static AmbientSettings Create(AmbientMode mode, Color equatorColor, Color groundColor, Color skyColor, Color light, float intensity) => new()
    {
        mode = mode,
        equatorColor = equatorColor,
        groundColor = groundColor,
        skyColor = skyColor,
        light = light,
        intensity = intensity,
    };

    public override void Clear()
    {
        base.Clear();
        // The default is 0, which is SkyBox, the same as in a new record.
        mode = default;
        equatorColor = default;
        groundColor = default;
        skyColor = default;
        light = default;
        intensity = default;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        // Data of another kind is ignored without an error, and these fields stay as they were.
        if (data is not IAmbientSettings other)
            return;
        // UpdateValue gets the present value, the other one and the import flag, and the field
        // keeps its result.
        mode = UpdateValue(mode, other.Mode, import);
        equatorColor = UpdateValue(equatorColor, other.EquatorColor, import);
        groundColor = UpdateValue(groundColor, other.GroundColor, import);
        skyColor = UpdateValue(skyColor, other.SkyColor, import);
        light = UpdateValue(light, other.Light, import);
        intensity = UpdateValue(intensity, other.Intensity, import);
    }
}
