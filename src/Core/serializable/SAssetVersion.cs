/*
 * Holds a version as three numbers and an optional tag, and turns it into text, a single integer
 * or JSON. Decode splits a text and passes its numbers to Create; Short and Full write them out
 * again. The properties, Clear and CopyValues all work on the same four fields, so a change shows
 * at once in the derived forms.
 */
using System.Globalization;
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Serializable.Data;

/// <summary>A version of three numbers and perhaps a tag, written "1.2.3.tag".</summary>
public sealed partial class SAssetVersion : JsonData<SAssetVersion>, ISAssetVersion
{
    [IntMinMax("Max", 0, 999, null, GUIOperateOptions.MinMaxField)]
    public int max;

    [IntMinMax("Mid", 0, 999, null, GUIOperateOptions.MinMaxField)]
    public int mid;

    /// <summary>
    /// The last number of the version, not a lower limit; starting at 1 makes a new version 0.0.1.
    /// </summary>
    [IntMinMax("Min", 0, 999, null, GUIOperateOptions.MinMaxField)]
    public int min = 1;

    public string? tag;

    public override bool Valid => max >= 0 && mid >= 0 && min >= 0;

    public int Min { get => min; set => min = value; }
    public int Mid { get => mid; set => mid = value; }
    public int Max { get => max; set => max = value; }
    public string? Tag { get => tag; set => tag = value; }
    public string Short => $"{max}.{mid}.{min}";
    public string Full => string.IsNullOrEmpty(tag) ? Short : $"{Short}.{tag}";
    /// <summary>
    /// Pads each number to three digits so that the integers sort like the numbers: 1.2.3 gives
    /// 001002003, read as 1002003. This holds for numbers from 0 to 999; the largest result,
    /// 999999999, fits an int.
    /// </summary>
    public int VersionValue => int.Parse($"{max:D3}{mid:D3}{min:D3}", CultureInfo.InvariantCulture);

    /// <summary>The least significant number comes first.</summary>
    public static SAssetVersion Create(int min, int middle, int max, string? tag = null) => new() { min = min, mid = middle, max = max, tag = tag };

    public static SAssetVersion Decode(string? versionDetail)
    {
        if (string.IsNullOrEmpty(versionDetail))
            throw new InvalidSAssetVersionException("版本字符串为空!");
        var parts = versionDetail.Split('.');
        if (parts.Length < 3)
            throw new InvalidSAssetVersionException($"无效版本!({versionDetail})");
        // The text has the most significant number first and Create takes it last, hence the
        // reversed indexes. For 1.2.3.beta, min is 3, max is 1 and the tag is beta; parts after
        // the fourth are ignored.
        return Create(Number(parts[2]), Number(parts[1]), Number(parts[0]), parts.Length > 3 ? parts[3] : null);
    }

    public static SAssetVersion Decode(string? versionDetail, string? tag)
    {
        var version = Decode(versionDetail);
        // A given tag replaces the one in the text; a null or empty one leaves it in place.
        if (!string.IsNullOrEmpty(tag))
            version.tag = tag;
        return version;
    }

    public static string? Encode(SAssetVersion? version) => version?.Full;

    /// <summary>Creates a version and returns its JSON.</summary>
    public static string? Encode(short max, short middle, short min, out SAssetVersion version, string? tag = null)
    {
        version = Create(min, middle, max, tag);
        return version.ToString();
    }

    /// <summary>
    /// Gives null for a null version or one that isn't valid.
    /// </summary>
    public static ISAssetVersion? Clone(ISAssetVersion? version) =>
        version is { Valid: true } ? Create(version.Min, version.Mid, version.Max, version.Tag) : null;

    public ISAssetVersion? CloneSelf() => Clone(this);

    public override void Clear()
    {
        base.Clear();
        max = mid = 0;
        min = 1;
        tag = null;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not ISAssetVersion other)
            return;
        tag = UpdateValue(tag, other.Tag, import);
        min = UpdateValue(min, other.Min, import);
        mid = UpdateValue(mid, other.Mid, import);
        max = UpdateValue(max, other.Max, import);
    }

    /// <summary>
    /// Throws on text that isn't a whole number or lies outside the range of short, such as 40000.
    /// </summary>
    private static short Number(string part) => short.Parse(part, CultureInfo.InvariantCulture);
}
