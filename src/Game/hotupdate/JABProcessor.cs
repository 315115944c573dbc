using System.Diagnostics;
using System.Text;
using QV.Core.IO.Data;
using QV.Core.Utils;

/// <summary>Lists and expands packs; errors are reported to a callback.</summary>
/// <param name="onError">By default the log.</param>
public class JABProcessor(Action<string>? onError = null)
{
    public const int MIN_VERSION = 1;
    public const int MAX_VERSION = 4;
    private const int BufferSize = 1 << 16;

    /// <summary>One file of a pack.</summary>
    public readonly record struct VO_JABFileItemInfo(
        string jabName, string path, bool compress, int size, int uncSize, double time, uint crc, uint dataLocalOffset);

    private readonly Action<string> _onError = onError ?? DefaultOnError;
    private JabHeader? _header;
    private string? _lastPath = "";

    public string jabName = "default";

    /// <summary>The number of files in the pack.</summary>
    public uint numFiles => _header?.ChildCount ?? 0;

    public uint dataSectionGOffset => _header?.DataSectionGOffset ?? 0;

    /// <summary>Seconds that the last expansion took.</summary>
    public float executeTime { get; private set; }

    public static void DefaultOnError(string error) => Log.Error(error);

    public void LoadHeader(BinaryReader reader, string name) => (jabName, _lastPath, _header) = (name, "", UtilsJab.LoadHeader(reader));

    /// <summary>The next file's entry.</summary>
    public VO_JABFileItemInfo ReadSingleFileItemInfo(BinaryReader reader)
    {
        var child = UtilsJab.LoadJabChildFile(reader, _header, jabName, Encoding.UTF8, ref _lastPath, TellSuffix)!;
        return new(jabName, child.Path!, false, child.Size, child.UncSize, child.Time, child.Crc, child.DataLocalOffset);
    }

    public void ExpendStream(Stream stream, string jabName, string targetFolderPath)
    {
        var start = Stopwatch.GetTimestamp();
        var length = stream.Length;
        JabChildFile? last = null;
        void Tell(string why) => _onError($"JAB({jabName}, streamSize={length},size={last?.Size ?? 0},uncSize={last?.UncSize ?? 0})::解包出错：{why}");
        try
        {
            stream.Position = 0;
            LoadHeader(new BinaryReader(stream), jabName);
            if (!UtilsJab.Decode(stream, jabName, targetFolderPath, Encoding.UTF8, BufferSize, child => last = child, TellSuffix))
                Tell("");
        }
        catch (Exception failure)
        {
            Tell($"{failure.Message}\n{failure.StackTrace}");
        }
        executeTime = (float)Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    public void ExpendBytes(byte[] bytes, string jabName, string targetRelativePath) => ExpendStream(new MemoryStream(bytes), jabName, targetRelativePath);

    public void ExpendFile(string fromFileAddress, string targetFolderPath)
    {
        if (!File.Exists(fromFileAddress))
        {
            _onError("希望解压的JAB文件不存在：" + fromFileAddress);
            return;
        }
        try
        {
            using var pack = File.OpenRead(fromFileAddress);
            ExpendStream(pack, Path.GetFileName(fromFileAddress), targetFolderPath);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            _onError(failure.Message);
        }
    }

    private void TellSuffix(long place) => _onError($"JAB({jabName})::解析出错, 未知的suffix @{place}");
}
