using System.Reflection;

namespace KxEffect;

/// <summary>
/// Stored settings of image effects: a material without a shader, whose values are named after the settings, such as "Bloom.intensity 3". A curve has
/// a line per key, with its time, value, in-slope and out-slope: "Grading.redCurve.0 0 0 1 1". Settings that it doesn't name keep their value.
/// </summary>
internal static class EffectProfile
{
    private const string Suffix = "Settings";

    // The curves over hue, saturation and luminance aren't part of a profile.
    private static readonly string[] Unstored =
        [nameof(GradingSettings.hueVsHueCurve), nameof(GradingSettings.hueVsSatCurve), nameof(GradingSettings.satVsSatCurve), nameof(GradingSettings.lumVsSatCurve)];

    private static readonly Dictionary<Type, (string Name, FieldInfo Field)[]> Known = [];

    public static void Read(Material profile, params ReadOnlySpan<object> settings)
    {
        foreach (var group in settings)
            foreach (var (name, field) in FieldsOf(group.GetType()))
                if (Read(profile.Values, name, field.FieldType) is { } value)
                    field.SetValue(group, value);
    }

    public static void Write(Material profile, params ReadOnlySpan<object> settings)
    {
        foreach (var group in settings)
            foreach (var (name, field) in FieldsOf(group.GetType()))
                Write(profile.Values, name, field.GetValue(group));
    }

    private static object? Read(ShaderValues values, string name, Type type)
    {
        if (type == typeof(Curve))
            return ReadCurve(values, name);
        if (!values.Has(name))
            return null;
        return type == typeof(float) ? values.GetFloat(name)
            : type == typeof(bool) ? values.GetFloat(name) != 0
            : type == typeof(Color) ? values.GetColor(name)
            : values.GetVector(name);
    }

    private static void Write(ShaderValues values, string name, object? setting)
    {
        switch (setting)
        {
            case float value: values.Set(name, value); break;
            case bool value: values.Set(name, value ? 1 : 0); break;
            case Color value: values.Set(name, value); break;
            case Vector4 value: values.Set(name, value); break;
            case Curve value: WriteCurve(values, name, value); break;
        }
    }

    private static Curve? ReadCurve(ShaderValues values, string name)
    {
        var keys = new List<CurveKey>();
        for (var key = NameOf(name, 0); values.Has(key); key = NameOf(name, keys.Count))
        {
            var value = values.GetVector(key);
            if (keys.Count > 0 && value.x <= keys[^1].Time)
                break;
            keys.Add(new(value.x, value.y, value.z, value.w));
        }
        return keys.Count > 0 ? new([.. keys]) : null;
    }

    private static void WriteCurve(ShaderValues values, string name, Curve curve)
    {
        var last = default(Vector4);
        for (var index = 0; index < curve.Keys.Length; index++)
        {
            var key = curve.Keys[index];
            values.Set(NameOf(name, index), last = new(key.Time, key.Value, key.InSlope, key.OutSlope));
        }
        // A longer curve may be stored: a key that isn't later than the one before ends it.
        if (values.Has(NameOf(name, curve.Keys.Length)))
            values.Set(NameOf(name, curve.Keys.Length), last);
    }

    private static string NameOf(string curve, int key) => $"{curve}.{key}";

    private static (string Name, FieldInfo Field)[] FieldsOf(Type group)
    {
        if (!Known.TryGetValue(group, out var fields))
            Known[group] = fields = [.. group.GetFields().Where(static field => !Unstored.Contains(field.Name))
                .Select(field => ($"{group.Name[..^Suffix.Length]}.{field.Name}", field))];
        return fields;
    }
}
