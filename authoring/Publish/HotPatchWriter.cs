using System.Text;
using as3;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;

namespace Authoring.Publish;

/// <summary>Packs a folder with a "patch.txt" into one text that a server can deliver, and that the game applies while it is running.</summary>
public static class HotPatchWriter
{
    public const string List = "patch.txt";

    /// <param name="key">The private half of the publisher's key, as PEM text.</param>
    public static string Write(string folder, string key)
    {
        var entries = FlashCore.createObject();
        foreach (var file in Directory.GetFiles(folder))
            entries[Path.GetFileName(file)] = Path.GetFileName(file) == List
                ? File.ReadAllText(file).ReplaceLineEndings("\r\n")
                : new ByteArray(File.ReadAllBytes(file), Endian.LITTLE_ENDIAN);
        var packed = LMFEncoder.getInstance().encodeToBa(entries, new ByteArray { endian = Endian.LITTLE_ENDIAN });
        packed.compress();
        RUZUManager.Scramble(packed);
        return Convert.ToBase64String(PublisherSignature.Sign(packed.ToArray(), key));
    }
}
