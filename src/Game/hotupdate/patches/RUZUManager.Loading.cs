using System.Globalization;
using System.Text;
using as3;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

/// <summary>Reads lists of patches from folders and from packed patches that the servers send.</summary>
public partial class RUZUManager
{
    private const string ListName = "patch.txt";
    private const string Anonymous = "匿名";

    // These bytes near the start of a packed patch are inverted.
    private const int ScrambledFrom = 5;
    private const int ScrambledLength = 10;

    private static string PersistentFolder => Folders.Persistent + "/RUZU";

    /// <summary>Loads a list from a folder, or from a packed patch whose name is in brackets.</summary>
    /// <param name="isOverride">Replaces patches that are already registered.</param>
    public virtual void TryLoadFrom(string? address, bool isOverride, AS3DynamicObject? embedded)
    {
        address ??= "[Embed]";
        try
        {
            if (embedded?[ListName] is not string list)
            {
                if (address.StartsWith('['))
                {
                    Log.Error($"LMF嵌入文件{address}中找不到patch.txt！");
                    return;
                }
                if (!File.Exists($"{address}/{ListName}"))
                    return;
                list = File.ReadAllText($"{address}/{ListName}");
                Log.Warning($"从{address}加载了patch.txt！");
            }
            foreach (var line in list.Split("\r\n", StringSplitOptions.TrimEntries))
                if (!line.StartsWith("//", StringComparison.Ordinal) && line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is { Length: > 1 } fields)
                    Load(fields, address, isOverride, embedded);
        }
        catch (Exception failure)
        {
            Log.Error($"加载RUZU发生致命错误，没有完整加载：\n{failure.Message}\n{failure.StackTrace}");
        }
    }

    /// <summary>Loads a packed patch that was received over the network, if its publisher has signed it.</summary>
    public void loadEncLmfB64(string name, string base64)
    {
        if (string.IsNullOrWhiteSpace(base64))
            return;
        var bytes = new byte[base64.Length];
        if (Convert.TryFromBase64String(base64, bytes, out var length) && PublisherSignature.Open(bytes[..length]) is { } signed)
            LoadEncLmf(name, new ByteArray(signed, 0, signed.Length, Endian.LITTLE_ENDIAN));
        else
            Log.Error($"RUZU::[{name}] isn't signed by the publisher and was refused.");
    }

    public virtual void LoadEncLmf(string name, ByteArray? stream)
    {
        if (stream is null)
            return;
        Scramble(stream);
        stream.uncompress();
        stream.position = 0;
        try
        {
            TryLoadFrom(name.StartsWith('[') ? name : $"[{name}]", true, (AS3DynamicObject?)LMFEncoder.getInstance().decodeFromBa(stream));
        }
        catch (Exception failure)
        {
            Log.Error("LMF解压错误：" + failure.Message);
        }
    }

    /// <summary>Inverts some bytes of a packed patch for transport; a second call restores them.</summary>
    internal static void Scramble(ByteArray stream)
    {
        for (var i = ScrambledFrom; i < ScrambledFrom + ScrambledLength && i < stream.length; i++)
            stream[i] = (byte)~stream[i];
    }

    private void Load(string[] fields, string address, bool isOverride, AS3DynamicObject? embedded)
    {
        var (id, kind) = (fields[0], int.Parse(fields[1], CultureInfo.InvariantCulture));
        if (!isOverride && patchDic.ContainsKey(id))
            return;
        var name = fields.ElementAtOrDefault(2) ?? Anonymous;
        if (kind > 0)
        {
            AddPatch(id, kind, name);
            if (kind == PATCH_TYPE_PH_BREAK || kind == PATCH_TYPE_PH_CONTINUE)
                PushPlaceHolder(id, name, fields.ElementAtOrDefault(3) ?? (object)true);
            else if ((kind == PATCH_TYPE_RAW_GS || kind == PATCH_TYPE_LUA) && (isOverride || !rawScriptDataBase.ContainsKey(name)))
            {
                if (Entry(name, address, embedded) is { } text)
                    PushRawScript(name, Encoding.UTF8.GetString(text));
                else
                    Log.Error("RUZU::找不到文件，跳过加载：" + name);
            }
        }
        else if (kind == PATCH_CMD_LOAD_DLL)
            LoadModule(fields, address, embedded);
        else if (kind == PATCH_ZIP_ENC_LMF)
            LoadPacked(id, Entry(name, address, embedded));
        else if (kind == PATCH_ZIP_ENC_LMF_B64)
            LoadPacked(id, Entry(name, address, embedded) is { Length: > 0 } text ? Convert.FromBase64String(Encoding.UTF8.GetString(text)) : null);
        else if (kind == PATCH_FILE)
            WriteFile(fields[3], Entry(name, address, embedded) ?? throw new FileNotFoundException(name));
    }

    private void LoadModule(string[] fields, string address, AS3DynamicObject? embedded)
    {
        var symbols = fields.ElementAtOrDefault(3);
        if (Embedded(fields[2], embedded) is { } module)
            LoadDllBytes(module, symbols is null ? null : Embedded(symbols, embedded));
        else
            LoadDll($"{address}/{fields[2]}", symbols is null ? null : $"{address}/{symbols}");
    }

    private void LoadPacked(string id, byte[]? bytes)
    {
        if (bytes is { Length: > 0 })
            LoadEncLmf(id, new ByteArray(bytes, 0, bytes.Length, Endian.BIG_ENDIAN));
    }

    private static void WriteFile(string path, byte[] bytes)
    {
        var root = Path.GetFullPath(Folders.Persistent) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(root + path);
        if (!file.StartsWith(root, StringComparison.Ordinal))
            throw new UnauthorizedAccessException($"'{path}' leads out of the game's folder.");
        FileTool.Write(file, bytes, FileMode.Create);
    }

    private static byte[]? Entry(string name, string address, AS3DynamicObject? embedded) =>
        Embedded(name, embedded) ?? (File.Exists($"{address}/{name}") ? File.ReadAllBytes($"{address}/{name}") : null);

    private static byte[]? Embedded(string name, AS3DynamicObject? embedded) => embedded?[name] switch
    {
        byte[] bytes => bytes,
        ByteArray bytes => bytes.ToArray(),
        string text => Encoding.UTF8.GetBytes(text),
        _ => null,
    };
}
