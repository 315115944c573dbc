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
    public int VersionValue => int.Parse($"{max:D3}{mid:D3}{min:D3}", CultureInfo.InvariantCulture);

    /// <summary>The smallest part comes first.</summary>
    public static SAssetVersion Create(int iMin, int iMid, int iMax, string? iTag = null) => new() { min = iMin, mid = iMid, max = iMax, tag = iTag };

    public static SAssetVersion Decode(string? iVersionDetail)
    {
        if (string.IsNullOrEmpty(iVersionDetail))
            throw new InvalidSAssetVersionException("版本字符串为空!");
        var parts = iVersionDetail.Split('.');
        if (parts.Length < 3)
            throw new InvalidSAssetVersionException($"无效版本!({iVersionDetail})");
        return Create(Number(parts[2]), Number(parts[1]), Number(parts[0]), parts.Length > 3 ? parts[3] : null);
    }

    public static SAssetVersion Decode(string? iVersionDetail, string? iTag)
    {
        var version = Decode(iVersionDetail);
        if (!string.IsNullOrEmpty(iTag))
            version.tag = iTag;
        return version;
    }

    public static string? Encode(SAssetVersion? iVersion) => iVersion?.Full;

    /// <summary>Makes a version and gives its JSON text.</summary>
    public static string? Encode(short iMax, short iMid, short iMin, out SAssetVersion oVersion, string? iTag = null)
    {
        oVersion = Create(iMin, iMid, iMax, iTag);
        return oVersion.ToString();
    }

    public static ISAssetVersion? Clone(ISAssetVersion? iVersion) =>
        iVersion is { Valid: true } ? Create(iVersion.Min, iVersion.Mid, iVersion.Max, iVersion.Tag) : null;

    public ISAssetVersion? CloneSelf() => Clone(this);

    public override void Clear()
    {
        base.Clear();
        max = mid = 0;
        min = 1;
        tag = null;
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is ISAssetVersion other)
        {
            tag = UpdateValue(tag, other.Tag, iImport);
            min = UpdateValue(min, other.Min, iImport);
            mid = UpdateValue(mid, other.Mid, iImport);
            max = UpdateValue(max, other.Max, iImport);
        }
        return Dirty;
    }

    private static short Number(string part) => short.Parse(part, CultureInfo.InvariantCulture);
}
