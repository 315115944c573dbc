using QV.Core.IO.Data;
using QV.Core.Utils;

namespace Authoring.Packs;

/// <summary>JAB packs from the command line.</summary>
public static class PackCommands
{
    private const int Buffer = 1 << 17;

    public static int Pack(string[] args)
    {
        if (args.Length is not (2 or 3) || !Directory.Exists(args[0]))
            return Wrong("pack FOLDER PACK [PREFIX]");
        var files = PackWriter.Write(args[0], args[1], args.Length == 3 ? args[2] : "");
        Console.WriteLine($"{files} files in {args[1]}, {UtilsMath.GetDataDisplaySize(UtilsIo.GetFileSize(args[1]))}");
        return 0;
    }

    public static int List(string[] args)
    {
        if (args.Length != 1 || !File.Exists(args[0]))
            return Wrong("list PACK");
        try
        {
            var header = Read(args[0]);
            foreach (var file in header.Children)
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
        if (args.Length != 1 || !File.Exists(args[0]))
            return Wrong("verify PACK");
        var folder = Directory.CreateTempSubdirectory("jab");
        try
        {
            return Report(args[0], folder.FullName, "is whole");
        }
        finally
        {
            folder.Delete(true);
        }
    }

    public static int Expand(string[] args) =>
        args.Length == 2 && File.Exists(args[0]) ? Report(args[0], args[1], "expanded") : Wrong("expand PACK FOLDER");

    private static int Report(string pack, string folder, string done)
    {
        void Show(string text, string stack, Engine.LogType type) => Console.Error.WriteLine(text);

        Engine.Log.Written += Show;
        var whole = UtilsJab.Decode(pack, folder, Buffer);
        Engine.Log.Written -= Show;
        Console.WriteLine($"{pack} {(whole ? done : "is damaged")}");
        return whole ? 0 : 1;
    }

    private static JabHeader Read(string pack)
    {
        using var reader = new BinaryReader(File.OpenRead(pack));
        var header = UtilsJab.LoadHeader(reader)!;
        string? last = "";
        for (uint index = 0; index < header.ChildCount; index++)
            header.AddChild(UtilsJab.LoadJabChildFile(reader, header, Path.GetFileName(pack), ref last));
        return header;
    }

    private static int Wrong(string usage)
    {
        Console.Error.WriteLine($"Use: authoring {usage}");
        return 2;
    }
}
