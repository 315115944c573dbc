using QV.Core.Utils;

namespace Authoring.Publish;

/// <summary>Single JAB packs from the command line, to look into what players fetch.</summary>
public static class PackCommands
{
    private const int Buffer = 1 << 17;

    public static int Pack(string[] args)
    {
        var (folder, pack) = (args[0], args[1]);
        string[] paths = [.. Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal)];
        PackWriter.Write(folder, paths, pack);
        Console.WriteLine($"{paths.Length} files in {pack}, {UtilsMath.GetDataDisplaySize(UtilsIo.GetFileSize(pack))}");
        return 0;
    }

    public static int List(string[] args)
    {
        try
        {
            using var reader = new BinaryReader(File.OpenRead(args[0]));
            var header = UtilsJab.LoadHeader(reader)!;
            string? last = "";
            for (uint index = 0; index < header.ChildCount; index++)
                if (UtilsJab.LoadJabChildFile(reader, header, Path.GetFileName(args[0]), ref last) is { } file)
                    Console.WriteLine($"{(header.Compress ? file.UncSize : file.Size),12} {file.Path}");
            return 0;
        }
        catch (Exception error) when (error is IOException or NotImplementedException)
        {
            Console.Error.WriteLine($"{args[0]} is no whole JAB pack: {error.Message}");
            return 1;
        }
    }

    public static int Verify(string[] args)
    {
        var folder = Directory.CreateTempSubdirectory("jab");
        try
        {
            return Expand(args[0], folder.FullName, "is whole");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    public static int Expand(string[] args) => Expand(args[0], args[1], "expanded");

    private static int Expand(string pack, string folder, string done)
    {
        void Show(string text, string stack, Engine.LogType type) => Console.Error.WriteLine(text);

        Engine.Log.Written += Show;
        var isWhole = UtilsJab.Decode(pack, folder, Buffer);
        Engine.Log.Written -= Show;
        Console.WriteLine($"{pack} {(isWhole ? done : "is damaged")}");
        return isWhole ? 0 : 1;
    }
}
