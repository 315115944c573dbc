using System.Text;
using QV.Core.Utils;

namespace QV.Core.Tests;

public class FileTests : CoreTest
{
    [Theory]
    [InlineData("", 1u)]
    [InlineData("\u0001\0\0\0", 1u)]
    [InlineData("abc", 0x6203u)]
    [InlineData("abcd", 0x64636260u)]
    public void Checksums_include_every_byte_of_short_inputs(string text, uint expected) => Assert.Equal(expected, UtilsIo.GenerateCRC(Encoding.ASCII.GetBytes(text)));

    [Fact]
    public void Checksums_of_long_inputs_include_only_both_ends()
    {
        var bytes = new byte[1000];
        Random.Shared.NextBytes(bytes);
        var whole = UtilsIo.GenerateCRC(bytes);
        bytes[500] ^= 1;
        Assert.Equal(whole, UtilsIo.GenerateCRC(bytes));
        bytes[900] ^= 1;
        Assert.NotEqual(whole, UtilsIo.GenerateCRC(bytes));
    }

    [Fact]
    public void Digests_are_written_without_leading_zeros()
    {
        File.WriteAllText(Place("empty"), "");
        Assert.Equal("d41d8cd98f0b24e980998ecf8427e", UtilsIo.GenerateMd5OfFile(Place("empty"), out var size));
        Assert.Equal(0, size);
        Assert.Null(UtilsIo.GenerateMd5OfFile(Place("none"), out _));
        File.WriteAllText(Place("plain"), "text");
        File.WriteAllText(Place("marked"), "text", new UTF8Encoding(true));
        Assert.Equal(UtilsCheckCode.Encode(Place("plain")), UtilsCheckCode.EncodeTextFile(Place("marked")));
        Assert.Equal(UtilsIo.GenerateMd5OfFile(Place("plain"), out _), UtilsCheckCode.Encode(Place("plain"), isLower: true));
    }

    [Fact]
    public void A_file_is_overwritten_only_with_force()
    {
        File.WriteAllText(Place("a"), "a");
        File.WriteAllText(Place("b"), "b");
        Assert.True(UtilsIo.MoveFile(Place("a"), Place("b")));
        Assert.Equal(("a", "b"), (File.ReadAllText(Place("a")), File.ReadAllText(Place("b"))));
        Assert.True(UtilsIo.MoveFile(Place("a"), Place("b"), true));
        Assert.Equal((false, "a"), (File.Exists(Place("a")), File.ReadAllText(Place("b"))));
        Assert.False(UtilsIo.MoveFile(Place("a"), Place("c")));
    }

    [Theory]
    [InlineData("a/b.lua.txt", AssetFileType.Lua)]
    [InlineData("a/b.lua.bytes", AssetFileType.Lua)]
    [InlineData("a/b.txt", AssetFileType.Txt)]
    [InlineData("a/b.bin", AssetFileType.Binary)]
    [InlineData("A.PNG", AssetFileType.Texture)]
    [InlineData("a/b", AssetFileType.Unknown)]
    public void A_file_type_follows_from_the_extension(string key, AssetFileType type)
    {
        Assert.Equal(type, UtilsIo.GetAssetFileTypeByAssetKey(key));
        Assert.Empty(Lines);
    }

    [Fact]
    public void Project_paths_are_converted_and_their_files_listed()
    {
        Assert.True(UtilsIo.ConvertToResourcesPath(@"Assets\Game/Resources\UI/Icon.png", out var name));
        Assert.Equal("UI/Icon", name);
        Assert.False(UtilsIo.ConvertToResourcesPath("Assets/Editor/Resources/x.png", out _));
        Assert.Equal("Assets/a/b.txt", UtilsIo.ConvertToAssetPath(UtilsIo.AppRootDir + "/a/b.txt"));
        Assert.Null(UtilsIo.ConvertToAssetPath(Place("x"), strict: true));
        Assert.True(UtilsIo.CheckAndCreateDirByFullDir("jar:file://x/y"));
        Assert.True(UtilsIo.CheckAndCreateDirByFullDir(Place("x/y/z")));
        File.WriteAllText(Place("x/y/z/a.txt"), "");
        File.WriteAllText(Place("x/readme.txt"), "");
        Assert.Equal([Place("x/y/z/a.txt")], UtilsIo.GetAllFiles(Place("x")));
    }

    [Fact]
    public void Base64_is_safe_in_URLs()
    {
        Assert.Equal("-_8", UtilsBase64.Base64Encode([0xFB, 0xFF]));
        Assert.Equal([0xFB, 0xFF], UtilsBase64.Base64Decode("-_8"));
        Assert.Throws<UtilsBase64.Base64Exception>(() => UtilsBase64.Base64Decode("abcde"));
    }
}
