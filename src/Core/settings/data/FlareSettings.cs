/*
 * Stores the two flare values of a scene in fields that carry editor attributes and that
 * IFlareSettings exposes read-only. CopyValues reads through that interface, so the source needn't
 * be a FlareSettings.
 */
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The lens flares of a scene.</summary>
public sealed class FlareSettings : JsonData<FlareSettings>, IFlareSettings
{
    [GenericField("消退速度", GUIOperateOptions.GenericField)]
    public float fadeSpeed;

    [GenericField("强度", GUIOperateOptions.GenericField)]
    public float strength;

    public float FadeSpeed => fadeSpeed;
    public float Strength => strength;

    public static FlareSettings Create() => new();

    /// <summary>
    /// Both arguments are floats, so mind the order: fade speed, then strength.
    /// </summary>
    public static FlareSettings Create(float fadeSpeed, float strength) => new()
    {
        fadeSpeed = fadeSpeed,
        strength = strength,
    };

    public override void Clear()
    {
        base.Clear();
        // Both values go to 0, as in a new record.
        fadeSpeed = default;
        strength = default;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        // A source without flare values changes neither field.
        if (data is not IFlareSettings other)
            return;
        fadeSpeed = UpdateValue(fadeSpeed, other.FadeSpeed, import);
        strength = UpdateValue(strength, other.Strength, import);
    }
}
