using System.Text;
using Authoring.Packs;

namespace Authoring.Publish;

/// <summary>An update for players, as a server has to offer it: the index, and in a folder of its own each version's packs with their description.</summary>
/// <param name="Version">Such as "0.2.1"; players with an older one get it.</param>
/// <param name="Address">Where players find the folder that it is written to.</param>
/// <param name="GameServer">The game server's address and port, or an empty text.</param>
/// <param name="Key">The private half of the publisher's key, as PEM text; without it, players accept the update only from a server on their own machine.</param>
public sealed record Publication(string Version, string Address, string GameServer = "", string? Key = null)
{
    /// <summary>Everything that isn't a bundle changes together and has no fingerprint in a pack's list, so it is always fetched.</summary>
    private const string Rest = "rest.jab";

    /// <summary>The file in a folder of updates that lists what the program of a version offers to content.</summary>
    public static string NamesOf(string target, Version version) =>
        Path.Combine(target, new HotfixSetting().channelId, HotfixSetting.platform, $"program-{version.Major}.{version.Minor}.txt");

    /// <summary>Writes everything from a content build, and returns the number of packs.</summary>
    public int Write(string content, string target)
    {
        var settings = new HotfixSetting();
        var folder = Path.Combine(target, settings.channelId, HotfixSetting.platform, Version);
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        var packs = WritePacks(content, folder);
        var description = Path.Combine(folder, settings.hashListName);
        File.WriteAllBytes(description, DescriptionWriter.Write(folder, packs, Version));
        if (Key is not null)
            File.WriteAllBytes(Path.Combine(folder, SignedList.FileName), SignedList.Write(folder, packs.Append(settings.hashListName), Version, Key));
        // The index is written last, so that everything that it refers to already exists.
        var digest = HashTool.CreateMD5ByFilePath(description);
        var index = $"""
            // platform, channel, program, installed version, offered program, offered version, game server, notices, files, digests
            {HotfixSetting.platform},{settings.channelId},*,*,{Version},{Version},{GameServer},{Address},{Address},{digest},{digest}

            """;
        File.WriteAllText(Path.Combine(target, settings.indexName), Key is null ? index : PublisherSignature.Sign(index, Key), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false));
        return packs.Length;
    }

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
