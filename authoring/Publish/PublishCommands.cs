using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Check;
using Engine;

namespace Authoring.Publish;

/// <summary>"authoring publish" and "authoring key": updates for players, and the key that they are signed with.</summary>
public static partial class PublishCommands
{
    private const string KeyVariable = "LANTERNLINE_SIGNING_KEY";

    public static int Publish(string[] args)
    {
        if (!Version.TryParse(args[0], out var version) || version.Build < 0)
            return Wrong($"'{args[0]}' is no version: it needs three numbers, such as {Platform.Version}.");
        // Programs whose first two numbers are the same share their updates; all others are asked to be replaced.
        if (Tool.IsUpdateClient(args[0], Platform.Version) || Tool.IsUpdateClient(Platform.Version, args[0]))
            return Wrong($"'{args[0]}' has to begin as the program's own version does, {Platform.Version}. Directory.Build.props has that, and counts once it has been built.");
        if (!AddressForm().IsMatch(args[2]))
            return Wrong($"The address '{args[2]}' has to begin with https:// or http:// and to end in \"/\".");
        if (BundleCommand.OptionOf(args, "game-server") is { Length: > 0 } server && !ServerForm().IsMatch(server))
            return Wrong($"The game server '{server}' needs an address and a port, such as https://games.example:443.");
        if (!TryFindKey(args, out var key))
            return 2;
        var names = Publication.NamesOf(args[1], version);
        if (!File.Exists(names) && args[0] != Platform.Version)
            return Wrong($"Publish {Platform.Version} first, from the sources that the players' program was built from: later versions must fit that program.");
        var last = Publication.OfferedIn(args[1], args[0]);
        if (last is not null && Tool.CheckVersion(last.serverPatchVersion, args[0]))
            return Wrong($"Players are offered {last.serverPatchVersion} already, and fetch only what is later: publish the present content as a later version.");
        if (last is not null && !Publication.CanFollow(args[1], last.serverPatchVersion, key))
            return Wrong($"Players' games accept only updates with the key that has signed {last.serverPatchVersion}: name its file behind --key. " +
                "If it is lost, publish into an empty folder, and give all players a program that is built with the new key.");
        var (list, fixedOnes) = (Publication.FixedIn(args[1]), FixedBy(args, version));
        var earlier = File.Exists(list) ? File.ReadAllLines(list) : [];
        if (fixedOnes.Except(earlier).IntersectBy(earlier.Select(NameOf), NameOf).ToArray() is [_, ..] changed)
            return Wrong($"These differ from an earlier version, as {list} says: {string.Join(", ", changed)}. Saves know by id what players own, and games open no bundles with another key than their own. " +
                "Put back what was there, or give a new thing an idCN of its own.");
        // Fails before the checks, which take minutes, where nothing can be written.
        Directory.CreateDirectory(Path.GetDirectoryName(list)!);
        // Players don't fetch a version twice, so it must contain the present content without faults.
        if (CheckCommand.Run(args, File.Exists(names) ? ProgramNames.Read(names) : null) is > 0 and var faults)
            return faults;
        if (TryCommand.Run(args[3..]) is > 0 and var failures)
            return failures;
        var packs = new Publication(args[0], args[2], BundleCommand.OptionOf(args, "game-server"), key).Write(BundleCommand.FolderOf(args, "out"), args[1]);
        File.WriteAllLines(list, earlier.Union(fixedOnes));
        if (!File.Exists(names))
        {
            ProgramNames.Write(names);
            if (Directory.Exists(CheckCommand.Lists))
            {
                ProgramNames.Keep(names, CheckCommand.Lists);
                Console.WriteLine($"Commit {Path.Combine(CheckCommand.Lists, Path.GetFileName(names))}: from now on 'authoring check' says when content needs more than this program. If no player will get it, delete the list.");
            }
        }
        Console.WriteLine($"Version {args[0]} lies in {args[1]}: {packs} packs, {(key is null ? "not signed, so only a server on the player's own machine is believed" : "signed")}");
        if (last?.serverPatchVersion == args[0])
            Console.WriteLine("Players who have fetched this version before keep what it was: only a later one reaches them.");
        return 0;
    }

    public static int Patch(string[] args)
    {
        if (!File.Exists(Path.Combine(args[0], HotPatchWriter.List)))
            return Wrong($"There is no {HotPatchWriter.List} in '{args[0]}'.");
        return WithKey(args, key => File.WriteAllText(args[1], HotPatchWriter.Write(args[0], key)));
    }

    /// <summary>Signs an index that was written or changed by hand.</summary>
    public static int SignIndex(string[] args)
    {
        if (!File.Exists(args[0]) || File.ReadAllText(args[0]) is var text && IndexData.AnalysisIndex(text).Count == 0)
            return Wrong($"There is no index of versions in '{args[0]}'.");
        return WithKey(args, key => File.WriteAllText(args[0], PublisherSignature.Sign(text, key)));
    }

    /// <summary>Creates a key pair. The private key goes to a file that only its owner can read, the public key is shown.</summary>
    public static int MakeKey(string[] args)
    {
        if (File.Exists(args[0]))
            return Wrong($"'{args[0]}' is there already.");
        using var pair = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using (var writer = new StreamWriter(KeptFile.OpenForOwner(args[0], FileMode.CreateNew)))
            writer.Write(pair.ExportPkcs8PrivateKeyPem());
        Console.WriteLine("LANTERNLINE_PUBLISHER_KEY=" + Convert.ToBase64String(pair.ExportSubjectPublicKeyInfo()));
        return 0;
    }

    private static int WithKey(string[] args, Action<string> sign)
    {
        if (!TryFindKey(args, out var key))
            return 2;
        if (key is null)
            return Wrong($"The key is missing: name its file behind --key, or put the key into {KeyVariable}.");
        sign(key);
        return 0;
    }

    /// <returns>False when there is no key where one should be, which has then been reported.</returns>
    private static bool TryFindKey(string[] args, out string? key)
    {
        var file = BundleCommand.OptionOf(args, "key");
        key = file is null ? Environment.GetEnvironmentVariable(KeyVariable) : File.Exists(file) ? File.ReadAllText(file) : null;
        if (file is not null && key is null)
            Wrong($"There is no key '{file}'; 'authoring key {file}' makes one.");
        else if (key is not null && !CanSign(key))
            Wrong($"'{file ?? KeyVariable}' holds no private key as 'authoring key' makes it.");
        else
            return true;
        return false;
    }

    private static bool CanSign(string key)
    {
        try
        {
            return PublisherSignature.Sign([], key).Length == 64;
        }
        catch (Exception failure) when (failure is ArgumentException or CryptographicException)
        {
            return false;
        }
    }

    /// <summary>What has to stay as it is for the players of a program: the key of its bundles, by a short digest, and the ids of records.</summary>
    private static string[] FixedBy(string[] args, Version version) =>
    [
        $"LANTERNLINE_BUNDLE_KEY {version.ToString(2)} {Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(BundleCommand.FromArguments(args).BundleKey ?? "")))[..4]}",
        .. from file in ContentFolder.Read(BundleCommand.FolderOf(args, "content")).In("config", ".xml")
           from record in file.Records()
           select $"{record.Name} {(string?)record.Attribute("idCN")} {(string?)record.Attribute("id")}",
    ];

    private static string NameOf(string line) => line[..line.LastIndexOf(' ')];

    private static int Wrong(string what)
    {
        Console.Error.WriteLine(what);
        return 2;
    }

    [GeneratedRegex("^https?://.+/$")]
    private static partial Regex AddressForm();

    [GeneratedRegex(@"^https?://[^/]+:\d+$")]
    private static partial Regex ServerForm();
}
