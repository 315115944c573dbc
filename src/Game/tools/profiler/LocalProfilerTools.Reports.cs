using System.Diagnostics;
using System.Text;

// Two reports: the paths by which objects are reached, and the number of references to each class.
public static partial class LocalProfilerTools
{
    private const int MostReported = 1001;

    private static long _start;

    public static string filePath => Folders.Persistent + "/quoteInfo.txt";

    public static string gcTreeFilePath => Folders.Persistent + "/gcTree.txt";

    private static string Header => $"cacheSnapshotTime = {Stopwatch.GetElapsedTime(_start).TotalSeconds}\r\nobjectScaned = {objectScaned}\r\ncheckType = {checkType}\r\n";

    /// <summary>Visits everything that can be reached from an object, and writes both reports.</summary>
    /// <param name="type">The simple name of the class to report, or an empty string for all classes.</param>
    public static void LogAllFieldTable(object root, string type)
    {
        _start = Stopwatch.GetTimestamp();
        Clean();
        checkType = type;
        deepFind(root, root.ToString() ?? "");
        LogGcTree();
        LogQuoteInfo();
        Clean();
    }

    public static void LogGcTree()
    {
        var text = new StringBuilder(Header);
        foreach (var (thing, paths) in fieldPathDic.Take(MostReported))
        {
            text.Append($"\r\n--------[{paths.Count}]{thing.GetType()}");
            foreach (var path in paths)
                text.Append("\r\n").Append(path);
        }
        Write(gcTreeFilePath, text);
    }

    public static void LogQuoteInfo()
    {
        var text = new StringBuilder(Header);
        foreach (var (type, count) in instanceHistoryDic.OrderByDescending(pair => pair.Value))
            text.Append($"\r\n--------[{count}]{type}");
        Write(filePath, text);
    }

    private static void Write(string path, StringBuilder text)
    {
        File.WriteAllText(path, text.AppendLine().ToString());
        Log.Info("Profiler Log Over!!!");
    }
}
