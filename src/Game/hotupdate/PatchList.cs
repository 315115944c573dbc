/// <summary>The list of installed patch files.</summary>
internal static class PatchList
{
    /// <summary>The paths of all listed files, one a line.</summary>
    public static IEnumerable<string> ReadPaths(string file) => File.ReadLines(file).Select(line => line.Split('\t')[0]);
}
