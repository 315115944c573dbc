using System.Security.Cryptography;
using Authoring.Build;

namespace Authoring.Publish;

/// <summary>"authoring publish" and "authoring key": updates for players, and the key that they are signed with.</summary>
public static class PublishCommands
{
    private const string KeyVariable = "LANTERNLINE_SIGNING_KEY";

    public static int Publish(string[] args)
    {
        if (args.Length < 3 || !Version.TryParse(args[0], out var version) || version.Build < 0 || !args[2].EndsWith('/') || !TryFindKey(args, out var key))
            return Wrong("publish VERSION FOLDER ADDRESS/ [--out FOLDER] [--key FILE] [--game-server ADDRESS:PORT]");
        var packs = new Publication(args[0], args[2], OptionOf(args, "game-server") ?? "", key).Write(BundleCommand.FolderOf(args, "out"), args[1]);
        Console.WriteLine($"Version {args[0]} lies in {args[1]}: {packs} packs, {(key is null ? "not signed, so only a server on the player's own machine is believed" : "signed")}");
        return 0;
    }

    public static int Patch(string[] args)
    {
        if (args.Length < 2 || !File.Exists(Path.Combine(args[0], "patch.txt")) || !TryFindKey(args, out var key) || key is null)
            return Wrong("patch FOLDER FILE [--key FILE], with a patch.txt in the folder; a patch has to be signed");
        File.WriteAllText(args[1], HotPatchWriter.Write(args[0], key));
        return 0;
    }

    /// <summary>Makes a pair of keys. The private half goes to a file that only its owner can read, the public half is shown.</summary>
    public static int MakeKey(string[] args)
    {
        if (args.Length != 1 || File.Exists(args[0]))
            return Wrong("key FILE, which must not be there yet");
        using var pair = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var writer = new StreamWriter(args[0], options))
            writer.Write(pair.ExportPkcs8PrivateKeyPem());
        Console.WriteLine("LANTERNLINE_PUBLISHER_KEY=" + Convert.ToBase64String(pair.ExportSubjectPublicKeyInfo()));
        return 0;
    }

    /// <returns>False when a file is named that isn't there.</returns>
    private static bool TryFindKey(string[] args, out string? key)
    {
        var file = OptionOf(args, "key");
        key = file is null ? Environment.GetEnvironmentVariable(KeyVariable) : File.Exists(file) ? File.ReadAllText(file) : null;
        return file is null || key is not null;
    }

    private static string? OptionOf(string[] args, string name) => Array.IndexOf(args, "--" + name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

    private static int Wrong(string usage)
    {
        Console.Error.WriteLine($"Use: authoring {usage}");
        return 2;
    }
}
