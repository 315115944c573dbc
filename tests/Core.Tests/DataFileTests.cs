using System.Text;
using QV.Core.Encryption.Protocol;
using QV.Core.IO.Output;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.Tests;

public class DataFileTests : CoreTest
{
    private const string Key = "0123456789abcdefKEYPASTSIXTEEN";

    public DataFileTests() => UtilsTime.Clock = new FixedClock(DateTimeOffset.UtcNow, TimeSpan.Zero);

    private static void Pass(int seconds = 1) => ((FixedClock)UtilsTime.Clock).Now += TimeSpan.FromSeconds(seconds);

    [Fact]
    public async Task Every_file_format_restores_the_record()
    {
        var note = new Note { title = "灯", count = 7 };
        FileIO<Note>[] Files(Note? data) =>
        [
            JsonFileIO<Note>.Create(data, Place("sub/a.json")),
            JsonAesFileIO<Note>.Create(data, Encoding.UTF8, Place("a.aes"), Key),
            JsonDesFileIO<Note>.Create(data, Encoding.Unicode, Place("a.des"), Key),
            TokenFileIO<Note>.Create(data, Encoding.UTF8, Place("a.token"), Key, TokenAlgorithms.Hs384),
        ];
        foreach (var file in Files(note))
            Assert.True(await file.Export());
        Pass();
        foreach (var file in Files(null))
        {
            Assert.True(file.Import());
            Assert.Equal(note, file.Data);
        }
        Assert.False(TokenFileIO<Note>.Create(null, Encoding.UTF8, Place("a.token"), Key + "!", TokenAlgorithms.Hs384).Import());
        Assert.DoesNotContain(Key[..8], AllLines);
    }

    [Fact]
    public async Task A_failed_export_keeps_the_old_file()
    {
        var file = JsonFileIO<Note>.Create(new Note { title = "old" }, Place("a.json"));
        Assert.True(await file.Export());
        file.Data!.title = null;
        bool? told = null;
        Assert.False(await file.Export(succeeded => told = succeeded));
        Assert.False(told);
        Assert.True(file.Import());
        Assert.Equal("old", file.Data!.title);
        // A folder has the path of the file.
        Directory.CreateDirectory(Place("b.json"));
        Assert.False(await JsonFileIO<Note>.Create(file.Data, Place("b.json")).Export());
        Assert.Equal(["a.json", "b.json"], Directory.GetFileSystemEntries(Place("")).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void Unsuitable_keys_are_rejected_and_never_logged()
    {
        var note = new Note { title = "a" };
        Assert.True(UtilsEncrypts.Encode(Place("a"), note, EncryptOption.Aes, Encoding.UTF8, Key));
        var first = File.ReadAllText(Place("a"));
        // Only the first sixteen characters of a key matter, and the encryption is deterministic.
        Assert.True(UtilsEncrypts.Encode(Place("a"), note, EncryptOption.Aes, Encoding.UTF8, Key[..16] + "other"));
        Assert.Equal(first, File.ReadAllText(Place("a")));
        Assert.Null(UtilsEncrypts.Decode<Note>(Place("a"), EncryptOption.Des, Encoding.UTF8, Key));
        Assert.Null(UtilsEncrypts.Decode<Note>(Place("a"), EncryptOption.Aes, Encoding.UTF8, "another key of sixteen"));
        Assert.False(UtilsEncrypts.Encode(Place("a"), note, EncryptOption.Aes, Encoding.UTF8, Key[..15]));
        Assert.True(UtilsEncrypts.Encode(Place("b"), note, EncryptOption.Des, Encoding.UTF8, Key[..15]));
        Assert.False(UtilsEncrypts.Encode(Place("a"), note, EncryptOption.Token, Encoding.UTF8, Key));
        Assert.Contains($"Unknown Encrypt Option!(Type:Note Option:Token File:{Place("a")})", AllLines);
        Assert.Equal(first, File.ReadAllText(Place("a")));
        Assert.DoesNotContain(Key[..8], AllLines);
    }

    [Fact]
    public void A_token_with_any_changed_character_is_rejected()
    {
        var token = UtilsToken.Encode("the value", Key, TokenAlgorithms.Hs256, "tag")!;
        Assert.Equal(UtilsToken.VerifyStatus.Failed, UtilsToken.Decode(token, Key));
        Pass();
        Assert.Equal(UtilsToken.VerifyStatus.Ok, UtilsToken.Decode(token, out string? value, Key));
        Assert.Equal("the value", value);
        Assert.Equal(UtilsToken.VerifyStatus.Failed, UtilsToken.Decode(token, "another key"));
        for (var index = 0; index < token.Length; index++)
        {
            // Changes the case of a letter or the value of a digit, so that the text stays valid Base64.
            var changed = token[index] is '.' or '-' or '_' ? 'A' : char.IsDigit(token[index]) ? (char)('0' + (token[index] - '0' + 5) % 10) : (char)(token[index] ^ 32);
            var status = UtilsToken.VerifyStatus.Invalid;
            try
            {
                status = UtilsToken.Decode(token[..index] + changed + token[(index + 1)..], out value, Key);
            }
            catch (Exception error) when (error is ArgumentException or FormatException or UtilsBase64.Base64Exception or UtilsToken.UtilsTokenVerifyException)
            {
                value = null;
            }
            Assert.NotEqual(UtilsToken.VerifyStatus.Ok, status);
            Assert.Null(value);
        }
        File.WriteAllText(Place("a.token"), "no token");
        Assert.False(TokenFileIO<Note>.Create(null, Encoding.UTF8, Place("a.token"), Key, TokenAlgorithms.Hs256).Import());
    }

    [Fact]
    public void Tokens_that_contradict_themselves_are_rejected()
    {
        string Made(string algorithm, string payload) =>
            string.Join('.', new[] { "v", algorithm, payload, "s" }.Select(part => UtilsBase64.Base64Encode(Encoding.UTF8.GetBytes(part))));

        Assert.Equal(UtilsToken.VerifyStatus.AlgorithmsNotMatch, UtilsToken.Decode(Made("Hs384", """{"algorithms":0}"""), Key, false));
        Assert.Equal(UtilsToken.VerifyStatus.SecretKeyNotMatch, UtilsToken.Decode(Made("Hs256", """{"secretKey":"x"}"""), Key, false));
        Assert.Equal(UtilsToken.VerifyStatus.Invalid, UtilsToken.Decode(Made("Hs256", "[]"), Key));
        Assert.Throws<UtilsToken.UtilsTokenVerifyException>(() => UtilsToken.Decode(Made("HS256", "{}"), Key));
        Assert.Throws<ArgumentException>(() => UtilsToken.Decode("a.b.c", Key));
    }
}
