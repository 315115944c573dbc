using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.IO.Data;

/// <summary>The header of a pack, with the list of its files.</summary>
public class JabHeader : JsonData<JabHeader>, IJabHeader<JabChildFile>
{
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

    public static JabHeader Create(byte version, bool compress, uint dataOffset, uint childCount) =>
        new() { version = version, compress = compress, dataSectionGOffset = dataOffset, childCount = childCount };

    public virtual bool AddChild(JabChildFile? child)
    {
        if (child is not { Valid: true } || children.Contains(child))
            return false;
        children.Add(child);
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
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IJabHeader<JabChildFile> other)
            return;
        version = UpdateValue(version, other.Version, import);
        compress = UpdateValue(compress, other.Compress, import);
        dataSectionGOffset = UpdateValue(dataSectionGOffset, other.DataSectionGOffset, import);
        childCount = UpdateValue(childCount, other.ChildCount, import);
        prefix = UpdateValue(prefix, other.Prefix, import);
        children = UpdateValue(children, [.. other.Children], import);
    }
}
