using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Serializable.Data;

/// <summary>The version of a settings asset, and when it was created and changed.</summary>
public class SAssetHeader : JsonData<SAssetHeader>, ISAssetHeader
{
    public int mode = (int)SAssetMode.Static;

    [SVersion("版本", GUIOperateOptions.SAssetVersion)]
    public SAssetVersion version = new();

    [DateTime("创建时间", options: GUIOperateOptions.DateTime)]
    public long createTime = UtilsTime.GetCurDateTimeTicks();

    [DateTime("更新时间", options: GUIOperateOptions.DateTime)]
    public long updateTime = UtilsTime.GetCurDateTimeTicks();

    public virtual ISAssetVersion Version => version;
    public virtual long CreateTimeTicks => createTime;
    public virtual string CreateTimeTxt => Text(createTime);
    public virtual long UpdateTimeTicks => updateTime;
    public virtual string UpdateTimeTxt => Text(updateTime);
    public virtual int Mode => mode;
    public virtual bool Editor => Has(SAssetMode.Editor);
    public virtual bool Static => Has(SAssetMode.Static);
    public virtual string Dir => UtilsSAssets.GetAssetPath(Editor);

    public static SAssetHeader Create(bool isStatic, bool editor, long createTime)
    {
        var header = new SAssetHeader { mode = (int)((isStatic ? SAssetMode.Static : 0) | (editor ? SAssetMode.Editor : 0)) };
        if (createTime >= 1)
            header.createTime = createTime;
        return header;
    }

    public virtual void Refresh() => updateTime = UtilsTime.GetCurDateTimeTicks();

    public override void Clear()
    {
        base.Clear();
        mode = (int)SAssetMode.Static;
        version.Clear();
        createTime = updateTime = 0;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not ISAssetHeader other)
            return;
        mode = UpdateValue(mode, other.Mode, import);
        UpdateNested(version, other.Version, import);
        createTime = UpdateValue(createTime, other.CreateTimeTicks, import);
        updateTime = UpdateValue(updateTime, other.UpdateTimeTicks, import);
        if (Dirty)
            Refresh();
    }

    private static string Text(long time) => UtilsTime.ConvertByFormat(time, UtilsTime.DateFormat.YyyyMmDdHhMmSs);

    private bool Has(SAssetMode flag) => UtilsBytes.CheckBytes(mode, (int)flag);
}
