using Engine;

/// <summary>Reads JSON texts from the game's resources and writes them into files. The game doesn't use this.</summary>
public static class JsonTools
{
    /// <summary>The text of a resource, which stays loaded until its path is released.</summary>
    public static string GetJsonFile(string path) =>
        Partner.Manager<ResManager>().GetRes<TextAsset>(path, path)?.Text
        ?? throw new FileNotFoundException($"There is no text '{path}'.", path);

    /// <summary>Writes a text, and creates its folder if necessary.</summary>
    public static void WriteJsonFile(string path, string json)
    {
        Directory.CreateDirectory(FolderOf(path));
        File.WriteAllText(path, json);
    }

    /// <summary>Writes a text in the background; calls back when the file is complete.</summary>
    public static void WriteAsync(string path, string json, Action? callBack = null)
    {
        Directory.CreateDirectory(FolderOf(path));
        File.WriteAllTextAsync(path, json).ContinueWith(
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
