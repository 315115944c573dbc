using Engine;

/// <summary>Reads JSON texts from the game's resources and writes them into files. The game doesn't use this.</summary>
public static class JsonTools
{
    /// <summary>The text of a resource, which stays loaded until its path is released.</summary>
    public static string GetJsonFile(string filepath) =>
        Partner.Manager<ResManager>().GetRes<TextAsset>(filepath, filepath)?.Text
        ?? throw new FileNotFoundException($"There is no text '{filepath}'.", filepath);

    /// <summary>Writes a text and makes the folder it belongs in.</summary>
    public static void WriteJsonFile(string path, string jsonConents)
    {
        Directory.CreateDirectory(FolderOf(path));
        File.WriteAllText(path, jsonConents);
    }

    /// <summary>Writes a text in the background; calls back when it lies on the disk.</summary>
    public static void WriteAsync(string path, string jsonConents, Action? callBack = null)
    {
        Directory.CreateDirectory(FolderOf(path));
        File.WriteAllTextAsync(path, jsonConents).ContinueWith(
            written => MainThread.Post(() =>
            {
                if (written.Exception is { } failure)
                    Log.Exception(failure.InnerException ?? failure);
                else
                    callBack?.Invoke();
            }),
            TaskScheduler.Default);
    }

    /// <summary>The entries other than 0, each with its index.</summary>
    public static string ToArrayString(int[] array) =>
        $"{{{string.Join(',', array.Select((value, index) => (value, index)).Where(entry => entry.value != 0).Select(entry => $"{entry.index}:{entry.value}"))}}}";

    private static string FolderOf(string path) => path[..path.LastIndexOfAny(['/', '\\'])];
}
