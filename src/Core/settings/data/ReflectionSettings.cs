using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The reflections of a scene.</summary>
public sealed class ReflectionSettings : JsonData<ReflectionSettings>, IReflectionSettings
{
    [GenericField("次数", GUIOperateOptions.GenericField)]
    public int bounces = 1;

    [GenericField("强度", GUIOperateOptions.GenericField)]
    public float intensity;

    [GenericField("来源", GUIOperateOptions.GenericField)]
    public DefaultReflectionMode defaultMode;

    public int Bounces => bounces;
    public float Intensity => intensity;
    public DefaultReflectionMode DefaultMode => defaultMode;

    public static ReflectionSettings Create() => new();

    public static ReflectionSettings Create(DefaultReflectionMode defaultMode, int bounces, float intensity) => new()
    {
        defaultMode = defaultMode,
        bounces = bounces,
        intensity = intensity,
    };

    public override void Clear()
    {
        base.Clear();
        bounces = 1;
        intensity = default;
        defaultMode = default;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IReflectionSettings other)
            return;
        bounces = UpdateValue(bounces, other.Bounces, import);
        intensity = UpdateValue(intensity, other.Intensity, import);
        defaultMode = UpdateValue(defaultMode, other.DefaultMode, import);
    }
}
