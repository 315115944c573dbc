using System.Text;
using Authoring.Check;

namespace Authoring.Publish;

/// <summary>An update for players, as a server has to offer it: the index, and in a folder of its own each version's packs with their description.</summary>
/// <param name="Version">Such as "0.2.1"; players with an older one get it.</param>
/// <param name="Address">Where players find the folder that it is written to.</param>
/// <param name="GameServer">The game server's address and port, or an empty text for none. Null keeps the one that players have.</param>
/// <param name="Key">The private half of the publisher's key, as PEM text; without it, players accept the update only from a server on their own machine.</param>
public sealed record Publication(string Version, string Address, string? GameServer = null, string? Key = null)
{
    /// <summary>Everything that isn't a bundle changes together and has no fingerprint in a pack's list, so it is always fetched.</summary>
    private const string Rest = "rest.jab";

    /// <summary>What the game looks for.</summary>
    private static readonly HotfixSetting Settings = new();

    /// <summary>The file in a folder of updates that lists what the program of a version offers to content.</summary>
    public static string NamesOf(string target, Version version) => Path.Combine(FolderOf(target, ""), ProgramNames.FileOf(version));

    /// <summary>The file in a folder of updates that lists what later versions must leave as it is.</summary>
    public static string FixedIn(string target) => Path.Combine(FolderOf(target, ""), "fixed.txt");

    /// <summary>What a folder of updates offers to players with a version, or none.</summary>
    public static IndexData? OfferedIn(string target, string version)
    {
        var index = Path.Combine(target, Settings.indexName);
        return File.Exists(index) ? IndexData.Match(IndexData.AnalysisIndex(File.ReadAllText(index)), HotfixSetting.platform, Settings.channelId, version, version) : null;
    }

    /// <summary>Whether players' games accept what follows a version: it is unsigned, or signed with the same key.</summary>
    public static bool CanFollow(string target, string version, string? key) =>
        Path.Combine(FolderOf(target, version), SignedList.FileName) is var signed && (!File.Exists(signed) || key is not null && PublisherSignature.IsBy(key, File.ReadAllBytes(signed)));

    /// <summary>Writes everything from a content build, and returns the number of packs.</summary>
    public int Write(string content, string target)
    {
        // Players may be fetching this version, and publishing it anew may fail.
        var (last, folder) = (FolderOf(target, Version), FolderOf(target, Version) + ".new");
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        var packs = WritePacks(content, folder);
        var description = Path.Combine(folder, Settings.hashListName);
        File.WriteAllBytes(description, DescriptionWriter.Write(folder, packs, Version));
        if (Key is not null)
            File.WriteAllBytes(Path.Combine(folder, SignedList.FileName), SignedList.Write(folder, packs.Append(Settings.hashListName), Version, Key));
        var digest = HashTool.CreateMD5ByFilePath(description);
        if (Directory.Exists(last))
            Directory.Delete(last, recursive: true);
        Directory.Move(folder, last);
        // The index is written last, so that everything that it refers to already exists.
        var index = $"""
            // platform, channel, program, installed version, offered program, offered version, game server, notices, files, digests
            {HotfixSetting.platform},{Settings.channelId},*,*,{Version},{Version},{GameServer ?? OfferedIn(target, Version)?.serverIpPort},{Address},{Address},{digest},{digest}

            """;
        var file = Path.Combine(target, Settings.indexName);
        File.WriteAllText(file + ".new", Key is null ? index : PublisherSignature.Sign(index, Key), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false));
        File.Move(file + ".new", file, overwrite: true);
        return packs.Length;
    }

    private static string FolderOf(string target, string version) => Path.Combine(target, Settings.channelId, HotfixSetting.platform, version);

    // Each bundle gets a pack of its own, so that players fetch only what has changed.
    private static string[] WritePacks(string content, string folder)
    {
        var files = ContentInstall.Parts.Select(part => Path.Combine(content, part)).Where(Directory.Exists)
            .SelectMany(part => Directory.EnumerateFiles(part, "*", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(content, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .ToLookup(path => path.EndsWith(".asset", StringComparison.Ordinal) ? path + ".jab" : Rest);
        Parallel.ForEach(files, pack =>
        {
            var path = Path.Combine(folder, pack.Key);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            PackWriter.Write(content, [.. pack], path);
        });
        return [.. files.Select(pack => pack.Key)];
    }
}
