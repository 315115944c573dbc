using QV.Core.Serializable.Data;

namespace QV.Core.Tests;

public class VersionTests
{
    [Fact]
    public void Versions_are_ordered_by_their_parts()
    {
        string?[] ordered = [null, "0.0.1", "1.0.0", "1.0.0.a", "1.0.0.b", "1.5.0", "1.5.2", "2.0.0", "2.9.99", "2.10.0"];
        var versions = ordered.Select(text => text == null ? null : SAssetVersion.Decode(text)).ToArray();
        for (var i = 0; i < versions.Length; i++)
        {
            for (var j = 0; j < versions.Length; j++)
            {
                var (x, y) = (versions[i], versions[j]);
                bool[] expected = [i < j, i > j, i <= j, i >= j, i == j, i != j];
                bool[] actual = [x < y, x > y, x <= y, x >= y, x == y, x != y];
                Assert.Equal(expected, actual);
            }
        }
        Assert.Equal(SAssetVersion.Create(3, 2, 1, null).GetHashCode(), SAssetVersion.Create(3, 2, 1, "").GetHashCode());
        Assert.Equal((1002003, "1.2.3"), (SAssetVersion.Create(3, 2, 1).VersionValue, SAssetVersion.Create(3, 2, 1).Full));
    }

    [Theory]
    [InlineData("", "版本字符串为空!")]
    [InlineData("1.2", "无效版本!(1.2)")]
    public void Invalid_versions_are_rejected(string text, string message) =>
        Assert.Equal(message, Assert.Throws<InvalidSAssetVersionException>(() => SAssetVersion.Decode(text)).Message);
}
