using System.Reflection;

namespace KxEffect;

/// <summary>
/// Stored settings of image effects: a material without a shader, whose values are named after the settings, such as
/// "Bloom.intensity 3". What it doesn't name stays as it is.
/// </summary>
internal static class EffectProfile
{
    private const string End = "Settings";

    public static void Read(Material profile, params ReadOnlySpan<object> settings) => Each(settings, (name, owner, field) =>
    {
        if (!profile.Values.Has(name))
            return;
        var value = profile.Values.GetVector(name);
        field.SetValue(owner, field.FieldType == typeof(float) ? value.x
            : field.FieldType == typeof(bool) ? value.x != 0
            : field.FieldType == typeof(Color) ? new Color(value.x, value.y, value.z, value.w)
            : value);
    });

    public static void Write(Material profile, params ReadOnlySpan<object> settings) => Each(settings, (name, owner, field) =>
    {
        switch (field.GetValue(owner))
        {
            case float value: profile.Values.Set(name, value); break;
            case bool value: profile.Values.Set(name, value ? 1 : 0); break;
            case Color value: profile.Values.Set(name, value); break;
            case Vector4 value: profile.Values.Set(name, value); break;
        }
    });

    private static void Each(ReadOnlySpan<object> settings, Action<string, object, FieldInfo> act)
    {
        foreach (var group in settings)
            foreach (var field in group.GetType().GetFields().Where(field => field.FieldType != typeof(Curve)))
                act($"{group.GetType().Name[..^End.Length]}.{field.Name}", group, field);
    }
}
