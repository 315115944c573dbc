/// <summary>Reads and deletes whole files.</summary>
public static partial class FileTool
{
    /// <summary>The bytes of a file; a missing one is logged and gives none.</summary>
    public static byte[]? Read(string path)
    {
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        Log.Error("不存在的文件路径: " + path);
        return null;
    }

    /// <summary>Deletes a file and then calls back; a missing one does neither.</summary>
    public static void DeleteFile(string path, Action? callback = null)
    {
        if (!File.Exists(path))
            return;
        File.Delete(path);
        callback?.Invoke();
    }
}
