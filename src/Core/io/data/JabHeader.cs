using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.IO.Data;

/// <summary>What a pack says about itself, and its files.</summary>
public class JabHeader : JsonData<JabHeader>, IJabHeader<JabChildFile>
{
    // Packs hold thousands of files, too many to search the list for each.
    private readonly HashSet<JabChildFile> known = [];

    public byte version;
    public bool compress;
    public uint dataSectionGOffset;
    public uint childCount;
    public string? prefix;
    public List<JabChildFile> children = [];

    public virtual byte Version => version;
    public virtual bool Compress => compress;
    public virtual uint DataSectionGOffset => dataSectionGOffset;
    public virtual uint ChildCount => childCount;
    public virtual string? Prefix { get => prefix; set => prefix = value; }
    public virtual List<JabChildFile> Children => children;

    public static JabHeader Create(byte iVersion, bool iCompress, uint iDataSectionGOffset, uint iChildCount) =>
        new() { version = iVersion, compress = iCompress, dataSectionGOffset = iDataSectionGOffset, childCount = iChildCount };

    public virtual bool AddChild(JabChildFile? iChild)
    {
        if (iChild is not { Valid: true })
            return false;
        if (known.Count != children.Count)
        {
            known.Clear();
            known.UnionWith(children);
        }
        if (!known.Add(iChild))
            return false;
        children.Add(iChild);
        return true;
    }

    public override void Clear()
    {
        base.Clear();
        version = 0;
        compress = false;
        dataSectionGOffset = childCount = 0;
        prefix = null;
        children.Clear();
        known.Clear();
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IJabHeader<JabChildFile> other)
        {
            version = UpdateValue(version, other.Version, iImport);
            compress = UpdateValue(compress, other.Compress, iImport);
            dataSectionGOffset = UpdateValue(dataSectionGOffset, other.DataSectionGOffset, iImport);
            childCount = UpdateValue(childCount, other.ChildCount, iImport);
            prefix = UpdateValue(prefix, other.Prefix, iImport);
            children = UpdateValue(children, other.Children, iImport);
            known.Clear();
        }
        return Dirty;
    }
}
