using System.Text;
using as3;
using as3.flash.utils;
using as3.loomMVC.net;
using as3.loomMVC.ui.utils;
using Array = as3.Array;

// Transfers files to and from the editor in blocks. The editor chooses the paths, so only those in the game's own folder are allowed.
public partial class SimulatorA2UCommandProxy
{
    public const int UPLOAD_LIMIT = 524288;

    private const int StepsBetweenBlocks = 5;

    private readonly MemoryStream _fileBuffer = new();
    private List<string> _filesToSend = [];
    private int _fileIndex;
    private int _fileSession;
    private int _sent;

    private static string Root => Path.GetFullPath(Folders.Persistent);

    private static string PathOf(string path)
    {
        var full = Path.GetFullPath(Path.Combine(Root, path.Replace("app-storage:/", "").TrimStart('/', '\\')));
        return full == Root || full.StartsWith(Root + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? full : throw new UnauthorizedAccessException($"'{path}' lies outside the game's folder.");
    }

    private static string Relative(string path) => Path.GetRelativePath(Root, path).Replace('\\', '/');

    private static string Size(double bytes) => ObjectUtils.getSizeString(bytes) + "B";

    private static ByteArray Bytes(byte[] bytes) => new(bytes, "littleEndian") { position = 0 };

    private static void Reply(int session, params object?[] data) => Link.SendArrayForced("", data, session);

    private static IEnumerable<string> FilesOf(string folder, bool isRecursive) =>
        Directory.EnumerateFiles(folder, "*", isRecursive ? SearchOption.AllDirectories : SearchOption.TopDirectoryOnly)
            .Where(path => !path.Split('/', '\\').Any(part => part is ".svn" or ".git")).Order(StringComparer.Ordinal);

    private void PushFileBlock(ByteArray block) => _fileBuffer.Write(block.ToArray());

    private void FlushFile(string path, ByteArray? lastBlock)
    {
        if (lastBlock is not null)
            PushFileBlock(lastBlock);
        if (_fileBuffer.Length == 0)
            return;
        var content = _fileBuffer.ToArray();
        // Cleared before writing, so that the next file starts empty even if this one fails.
        _fileBuffer.SetLength(0);
        var full = PathOf(path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllBytes(full, content);
        Echo(-1, $"写入文件{path}：{Size(content.Length)}");
    }

    private void RequestSendFile(bool isRecursive, string path, int session)
    {
        var full = PathOf(path);
        if (!Path.Exists(full))
        {
            Reply(session, "【错误】找不到目标文件夹" + full);
            return;
        }
        _filesToSend = Directory.Exists(full) ? [.. FilesOf(full, isRecursive)] : [full];
        (_fileIndex, _sent, _fileSession) = (0, 0, session);
        SendNext(_filesToSend, Link.pair?.socket);
    }

    // A file that is larger than a block is sent in several; the command for the last one completes it.
    private void SendNext(List<string> files, PackedSocketReader? partner)
    {
        // A later request, or a new connection, has replaced this one.
        if (files != _filesToSend || Link.pair?.socket != partner)
            return;
        if (_fileIndex == files.Count)
        {
            Echo(-1, "发送文件完毕");
            Reply(_fileSession, "传输文件完毕");
            return;
        }
        var path = files[_fileIndex];
        // The game itself still writes to some, such as its log.
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        var left = file.Length - _sent;
        var progress = file.Length > UPLOAD_LIMIT ? $"  {Size(_sent)}/{Size(file.Length)}" : "";
        Echo(-1, $"正在发送{_fileIndex}/{files.Count}  {Relative(path)}{progress}");
        var block = new byte[System.Math.Min(left, UPLOAD_LIMIT)];
        file.Position = _sent;
        file.ReadExactly(block);
        if (left > UPLOAD_LIMIT)
        {
            Link.SendArrayForced("PushFileBlock", [Bytes(block)], -1);
            _sent += block.Length;
        }
        else
        {
            Link.SendArrayForced("FlushFile", [Relative(path), Bytes(block)], -1);
            (_fileIndex, _sent) = (_fileIndex + 1, 0);
        }
        OEF.Instance.DelayCall(StepsBetweenBlocks, () => SendNext(files, partner));
    }

    private static void LsAppStorage(bool isRecursive, string? folder, int session)
    {
        folder ??= "";
        folder = folder.Length > 0 && folder[0] is '/' or '\\' ? folder[1..] : folder;
        var full = PathOf(folder);
        if (!Path.Exists(full))
        {
            Reply(session, "【错误】找不到目标文件夹" + full, "LS");
            return;
        }
        List<string> lines = ["根目录：" + Root, $"LS {folder} recursive={isRecursive}", "--------"];
        lines.AddRange((Directory.Exists(full) ? FilesOf(full, isRecursive) : [full]).Select(path => $"{new FileInfo(path).Length}\t\t{Relative(path)}"));
        if (!isRecursive && Directory.Exists(full))
            lines.AddRange(Directory.GetDirectories(full).Order(StringComparer.Ordinal).Select(path => $"(folder)\t\t{Relative(path)}"));
        Reply(session, Bytes(Encoding.UTF8.GetBytes(string.Join("\r\n", lines))), "LS");
    }
}
