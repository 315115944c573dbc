using System.ComponentModel;
using System.Reflection;
using System.Text;
using Engine;

/// <summary>General helpers for scene objects, arithmetic, threads, files and collections.</summary>
public static partial class Util
{
    /// <summary>The duration of a frame in seconds at 30 frames a second.</summary>
    public const float One_Frame = 0.033333335f;

    private static int _guidCounter;

    public static float time => (float)Clock.RealNow;

    /// <summary>Wraps a value into the range from the smaller bound to just below the greater one.</summary>
    public static int Clamp(int value, int a, int b)
    {
        if (a == b)
            return a;
        long min = Math.Min(a, b), length = Math.Max(a, b) - min;
        var rest = (value - min) % length;
        return (int)(min + (rest < 0 ? rest + length : rest));
    }

    /// <summary>The next multiple of the unit towards zero.</summary>
    public static float FloorOf(float value, float unit) => value - value % unit;

    /// <summary>The nearest multiple of the unit; halves go away from zero.</summary>
    public static float ClosestOf(float value, float unit)
    {
        var rest = value % unit;
        if (rest == 0)
            return value;
        return MathF.Abs(rest) < unit / 2 ? value - rest : value - rest + (value < 0 ? -unit : unit);
    }

    /// <summary>Seconds as ticks of 100 nanoseconds, cut to whole milliseconds.</summary>
    public static long SecToTick(float seconds) => (long)(seconds * 1000f) * TimeSpan.TicksPerMillisecond;

    public static byte[] StringToBytes(string text) => Encoding.UTF8.GetBytes(text);

    public static string BytesToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public static bool IsDigitsOnly(string text) => text.All(char.IsAsciiDigit);

    public static string GetAtlasName(string originABName) => originABName.Replace("/", "");

    public static string GetDelegateName(Delegate? callback) => GetMethodName(callback?.Method);

    public static string GetMethodName(MethodInfo? info) => info is null ? "" : $"{info.ReflectedType?.Name}.{info.Name}";

    /// <summary>The text of an enumeration value's <see cref="DescriptionAttribute"/>, or an empty one.</summary>
    public static string GetEnumDesc(object obj) => Description(obj.GetType().GetField(obj.ToString() ?? ""));

    public static string[] GetEnumAllDesc<T>()
    {
        if (typeof(T).IsEnum)
            return [.. typeof(T).GetEnumNames().Select(name => Description(typeof(T).GetField(name)))];
        Log.Error("模板参数必须是枚举");
        return [];
    }

    /// <summary>A name that is unique within this run.</summary>
    public static string GenerateGUID()
    {
        _guidCounter = _guidCounter <= 0x1000000 ? _guidCounter + 1 : 0;
        return $"0_{DateTime.Now.Ticks:x}_{_guidCounter:x}";
    }

    /// <summary>"WIFI" or "NONE": a desktop has no mobile data.</summary>
    public static string GetNetworkType() => Platform.HasNetwork ? "WIFI" : "NONE";

    /// <summary>Builds a dictionary from alternating keys and values; a last key without a value is ignored.</summary>
    public static Dictionary<T, T> ArrayToDictionary<T>(T[]? items) where T : notnull
    {
        var map = new Dictionary<T, T>();
        for (var index = 1; index < items?.Length; index += 2)
            map[items[index - 1]] = items[index];
        return map;
    }

    public static HashSet<T> ArrayToSet<T>(T[]? items) => [.. items ?? []];

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    /// <summary>The given number of random items, which are moved to the list's end; the list itself if it has no more than that.</summary>
    public static List<T> GetRandomElements<T>(List<T> list, int count)
    {
        if (count >= list.Count)
            return list;
        var chosen = new List<T>();
        for (var left = list.Count; chosen.Count < count;)
        {
            var index = KX.Basic.Random.Range(0, left--);
            chosen.Add(list[index]);
            (list[index], list[left]) = (list[left], list[index]);
        }
        return chosen;
    }

    public static void PutTextToClipboard(string text) => Platform.Clipboard = text;

    public static string GetTextFromClipboard() => Platform.Clipboard;

    private static string Description(FieldInfo? field) => field?.GetCustomAttribute<DescriptionAttribute>()?.Description ?? "";
}
