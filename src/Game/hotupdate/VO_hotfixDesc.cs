using System.Text;
using as3;
using as3.loomMVC.dataStructs.lmf;
using QV.Core.Utils;

/// <summary>Describes all files of a version, and perhaps the contents of its packs.</summary>
public class VO_hotfixDesc
{
    public const int MIN_DESC_VERSION = 3;
    public const int MAX_DESC_VERSION = 3;

    public string date = "";
    public string patchVersion = "";
    public string baseVersion = "";
    public Dictionary<string, VO_hotfixDescFileInfo> files = [];

    /// <summary>The files inside packs, or null when no packs are listed.</summary>
    public Dictionary<string, JABProcessor.VO_JABFileItemInfo>? jabItemInfoDic;

    /// <summary>Packs of which only the name is known.</summary>
    public List<string> compressedJabNames = [];

    /// <summary>Decompresses a description as the server stores it: with its first byte inverted.</summary>
    public static byte[] Uncomparess(byte[] bytes) => UtilsJab.DecompressDesc(bytes) ?? [];

    /// <param name="name">Names the description in messages.</param>
    /// <exception cref="InvalidDataException">The description is damaged; the message says where.</exception>
    public static VO_hotfixDesc Deserilize(string name, byte[] bytes)
    {
        MemoryStream? stream = null;
        try
        {
            stream = new(bytes[0] == 0 ? bytes : Uncomparess(bytes));
            return Read(name, new(stream));
        }
        catch (Exception failure) when (failure is not (InvalidDataException or OutOfMemoryException))
        {
            throw new InvalidDataException($"The description '{name}' is damaged at byte {stream?.Position ?? 0}: {failure.Message}", failure);
        }
    }

    private static VO_hotfixDesc Read(string name, BinaryReader reader)
    {
        reader.ReadByte();
        var version = reader.ReadByte();
        if (version is < MIN_DESC_VERSION or > MAX_DESC_VERSION)
            throw new InvalidDataException(
                $"VO_patchDic::无法解析版本{version}的文件：{name}，解析范围[{MIN_DESC_VERSION},{MAX_DESC_VERSION}]，解压后体积{reader.BaseStream.Length}\n" +
                "如近期存在格式更新，可怀疑CDN缓存问题\n测试环境需要频繁更新同版本的patchDic.bin时请预编译读本地文件，\n" +
                "实机出现此问题时可废弃此版本另行提交重传所有文件");
        var hasPacks = reader.ReadInt32() > 0;
        var desc = new VO_hotfixDesc();
        desc.ReadHeader(reader);
        desc.ReadFiles(reader);
        if (hasPacks)
            desc.ReadPacks(reader);
        return desc;
    }

    private void ReadHeader(BinaryReader reader)
    {
        var header = LMFEncoder.getInstance().DecodeFromStream(reader) as AS3DynamicObject ?? throw new InvalidDataException("The description has no header.");
        patchVersion = TextForm.OrNull(header["patchVersion"]) ?? "";
        baseVersion = TextForm.OrNull(header["baseVersion"]) ?? "";
        date = TextForm.OrNull(header["date"]) ?? "";
        if (GameSetting.Instance.logSwitch_hotfix)
            Log.Info($"解析desc:{patchVersion}@{date}");
    }

    private void ReadFiles(BinaryReader reader)
    {
        var last = "";
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            last = PackedPath.Read(reader, last, out var isKnown);
            if (!isKnown)
                throw new InvalidDataException("解析出错, 未知的suffix @" + reader.BaseStream.Position);
            var size = reader.ReadInt32();
            files[Checked(last)] = new(last, reader.ReadUInt32(), size);
        }
    }

    private void ReadPacks(BinaryReader reader)
    {
        var packs = HotfixController.Instance?.jabProcessor ?? new JABProcessor();
        jabItemInfoDic = [];
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadUInt16()));
            var kind = reader.ReadByte();
            reader.ReadInt32();
            if (kind == 1)
            {
                compressedJabNames.Add(Checked(name));
                continue;
            }
            packs.LoadHeader(reader, name);
            for (var entry = 0; entry < packs.numFiles; entry++)
            {
                var item = packs.ReadSingleFileItemInfo(reader);
                jabItemInfoDic.Add(Checked(item.path), item);
            }
        }
    }

    // Servers name these files, so no path may lead out of the game's folder.
    private static string Checked(string path) => path != "" && UtilsJab.LiesInside(Folders.Persistent, path) ? path
        : throw new InvalidDataException($"'{path}' is no file in the game's folder.");
}
