using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Logs;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Data;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Serializable;

/// <summary>Settings that are one record; each class has one asset.</summary>
public abstract class SAsset<TAsset, TBody> : SAsset, ISAsset<TBody>
    where TAsset : SAsset<TAsset, TBody>
    where TBody : SAssetData, new()
{
    private static TAsset? _instance;

    [SBody("设置", options: GUIOperateOptions.SBody)]
    public TBody body = new();

    protected SAsset() { }

    protected SAsset(bool isStatic, long createTime) => header = SAssetHeader.Create(isStatic, false, createTime);

    /// <summary>The shipped settings, loaded on first use; null if they are missing.</summary>
    public static TAsset? Instance
    {
        get
        {
            if (Alive(_instance))
                return _instance;
            _instance = UtilsSAssets.LoadAssetSync<TAsset>();
            if (_instance != null && string.IsNullOrEmpty(_instance.CheckCode))
                Logger.Error(typeof(TAsset).Name + "::校验码生成失败!");
            return _instance;
        }
    }

    public virtual TBody Body => body;

    protected override IJsonData Content => body;

    protected override void DoJsonOperateOptions(int options, string? secretKey) => OperateJson(body, options, secretKey);

    protected override void DoTokenOperateOptions(int options, string? secretKey) => OperateToken(body, options, secretKey);
}
