using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;
using QV.Core.Extend;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Data;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Serializable;

/// <summary>Settings that the game ships, with a header, a check code and data files beside them.</summary>
public abstract partial class SAsset : Engine.Asset, ISAsset
{
    public SAssetHeader? header;

    // Stored with the asset, since it is the encryption key of the data files: a new code couldn't decrypt them.
    [CheckCode("校验码", GUIOperateOptions.CheckCode)]
    public string? checkCode;

    public virtual ISAssetHeader? Header => header;
    public virtual ISAssetVersion? Version => header?.Version;
    public virtual string? ShortVersion => Version?.Short;
    public virtual string? FullVersion => Version?.Full;
    public virtual string? CreateTimeTxt => header?.CreateTimeTxt;
    public virtual string? UpdateTimeTxt => header?.UpdateTimeTxt;

    public virtual bool Static => header?.Static == true;

    /// <summary>The common start of the data files' paths: a folder and the asset's name.</summary>
    public virtual string? DataDir
    {
        get
        {
            if (header == null)
                return null;
            var folder = header.Dir + "/Data";
            if (UtilsIo.CheckAndCreateDirByFullDir(folder))
                return $"{folder}/{GetType().Name}";
            this.Error("DataDir:UtilsIo.CheckAndCreateDirByFullDir() Failed!(Dir:{0})", folder);
            return null;
        }
    }

    public virtual string Path => header == null ? "Unknown" : $"{header.Dir}/{GetType().Name}.asset";

    public virtual string? CheckCode => string.IsNullOrEmpty(checkCode) ? checkCode = GenCheckCode(CheckMode.Md5) : checkCode;

    /// <summary>Generates a new code; it includes the current time and so differs each time.</summary>
    public virtual string? GenCheckCode(CheckMode mode)
    {
        Refresh();
        return UtilsCheckCode.Encode(header, mode);
    }

    public virtual void Refresh() => header?.Refresh();
}
