namespace Game.Tests.net;

public sealed class CardTests
{
    [Fact]
    public void Scrambled_cards_can_be_read()
    {
        Assert.Equal(("灯", ""), (IDCardInfoDecryptTool.DefineDecryptCardName("67F0"), IDCardInfoDecryptTool.DefineDecryptCardName("")));
        Assert.Equal("738792145803246516", IDCardInfoDecryptTool.DefineDecryptIdCard("123456789012345678"));
        Assert.Throws<ArgumentException>(() => IDCardInfoDecryptTool.DefineDecryptCardName("67F"));
        Assert.EndsWith("X", IDCardInfoDecryptTool.DefineDecryptIdCard("123456789012345x78"));
    }
}
