using System.Text;
using System.Text.Json;
using Engine;
using Newtonsoft.Json;

namespace Game.Tests.basic;

public class TextTests : Listening
{
    private enum Side
    {
        Left = 1,
        Right = 2,
    }

    public class Range
    {
        public string[] Parts = [];

        public void Init(string[] parts) => Parts = parts;
    }

    [Fact]
    public void Values_of_any_class_are_read_from_text()
    {
        Assert.Equal(new[] { new Vector3(1, 2, 3), new Vector3(4, 5, 6) }, Read<Vector3[]>("1|2|3,4|5|6"));
        Assert.Equal([[1, 2], [3]], Read<List<List<int>>>("1|2,3"));
        Assert.Equal(Side.Right, Read<Side>("Right"));
        Assert.Equal(Side.Left, Read<Side>("1"));
        Assert.Equal(["5", "9"], Read<Range>("5,9")!.Parts);
        Assert.Equal("a", Read<StringBuilder>("a")!.ToString());
        Assert.False(StringUtil.TryParse("1,x", typeof(int[]), out _));
        Assert.False(StringUtil.TryParse("Middle", typeof(Side), out _));
        Assert.False(StringUtil.TryParse("true", typeof(bool), out _));

        static T? Read<T>(string text) => StringUtil.TryParse(text, typeof(T), out var value) ? (T?)value : default;
    }

    [Fact]
    public void Vectors_may_name_their_parts()
    {
        Assert.True(StringUtil.TryParse("x=1, y=2.5 ,3", out var vector, ','));
        Assert.Equal(new Vector3(1, 2.5f, 3), vector);
        Assert.False(StringUtil.TryParse("1,2", out vector, ','));
        Assert.False(StringUtil.TryParse("1,2,z", out vector, ','));
        Assert.False(StringUtil.TryParse("1,2,z=z", out vector, ','));
        Assert.Equal(["ParseVector error :1,2", "ParseVector error2 :1,2,z", "ParseVector error3 :1,2,z=z"], Errors);
        Assert.True(StringUtil.TryParsePercent("50%", out var isPercent, out var share));
        Assert.Equal((true, 0.5f), (isPercent, share));
    }

    [Fact]
    public void Durations_are_shown_as_the_screens_expect()
    {
        Assert.Equal("00分00秒", StringUtil.SceIntToMinSceStr2(-9));
        Assert.Equal("02:05", StringUtil.SceIntToMinSceStr(3725));
        Assert.Equal("01:02:05", StringUtil.SceIntToHourMinSceStr(3725));
        Assert.Equal("00:00:05", StringUtil.SceIntToHourMinSceStr(-5));
        Assert.Equal(["0分钟前", "1天前", "2小时前", "0分钟前"], new[] { 30, 90000, 7300, -90 }.Select(StringUtil.MinToStr));
        Assert.Equal(
            ["1时", "1时1分0秒", "1天1时", "1天", "59秒", "2分5秒", "-3秒"],
            new long[] { 3605, 3660, 90000, 86459, 59, 125, -3 }.Select(StringUtil.FormatTimeSpan));
    }

    [Fact]
    public void Hand_made_json_stays_readable()
    {
        string[] texts = ["say \"hi\"", "one\\ntwo", "a\\", "a\\\"b", "C:\\dir", "tab\t", "two\r\nlines", "\\u12", "火车"];
        string[] read = ["say \"hi\"", "one\ntwo", "a\\", "a\"b", "C:\\dir", "tab\t", "two\r\nlines", "\\u12", "火车"];
        var builder = new StringBuilder("{");
        for (var index = 0; index < texts.Length; index++)
            StringTool.AppendJsonKV(builder, index.ToString(), texts[index], true);
        StringTool.AppendJsonKV(builder, "number", 1.5, false);
        using var json = JsonDocument.Parse(builder.Append('}').ToString());
        Assert.Equal(read, texts.Select((_, index) => json.RootElement.GetProperty(index.ToString()).GetString()));
        Assert.Equal(1.5, json.RootElement.GetProperty("number").GetDouble());
    }

    [Fact]
    public void Gaps_in_descriptions_are_filled_in_turn()
    {
        Assert.Equal("a#r", StringTool.Repleace("#r#r", "a"));
        Assert.Equal("1 of 2\nx#", StringTool.Repleace("#r of #r\\nx#", "1", "2"));
        Assert.Equal("b", StringTool.Repleace("#r", 10, "b"));
    }

    [Theory]
    [InlineData("+", true, true, false)]
    [InlineData("-.", true, false, false)]
    [InlineData("12.5", true, false, true)]
    [InlineData("1e5", false, false, false)]
    [InlineData("", false, false, false)]
    public void Shapes_of_numbers(string text, bool numeric, bool whole, bool unsigned) =>
        Assert.Equal((numeric, whole, unsigned), (StringTool.IsNumeric(text), StringTool.IsInt(text), StringTool.IsUnsign(text)));

    [Fact]
    public void Small_forms_of_text()
    {
        Assert.Equal("05", StringUtil.FillNum(-5, 2));
        Assert.Equal("2147483648", StringUtil.FillNum(int.MinValue, 2));
        Assert.Equal(5, StringUtil.CountStrLength("a^中"));
        Assert.Equal("0AFF", StringUtil.ToHexString([0x0A, 0xFF], 0, 0));
        Assert.Equal("ab..", StringUtil.Limit("abc", 2, ".."));
        Assert.Equal(86400, TimeTool.TimeStamp(1970, 1, 2, 0, 0, 0));
        Assert.Equal(TimeTool.TimeStamp(2024, 1, 2, 3, 4, 5), TimeTool.TimeStamp("2024-01-02 03:04:05"));
    }

    [Theory]
    [InlineData(999, false, 2, "999ms")]
    [InlineData(5000, false, 2, "5s 0ms")]
    [InlineData(60000, false, 2, "60s 0ms")]
    [InlineData(61500, false, 2, "1m 1s")]
    [InlineData(3723004, false, 3, "1h 2m 3s")]
    [InlineData(3723004, true, 2, "1h")]
    [InlineData(3723004, false, 0, "1h 2m 3s 4ms")]
    [InlineData(3723004, false, 5, "")]
    public void Short_durations(long time, bool isShort, int depth, string text) =>
        Assert.Equal(text, Utils.UtilsDebug.ConvertToDisplayTime(time, isShort, depth));

    [Fact]
    public void Numbers_written_as_texts_are_read()
    {
        var converter = new StringToIntConverter();
        Assert.Equal([1, 2, 0], JsonConvert.DeserializeObject<List<int>>("[\"1\", 2, \"\"]", converter)!);
        Assert.Equal(7, JsonConvert.DeserializeObject<int>("\"7\"", converter));
        Assert.Equal("[1,2]", JsonConvert.SerializeObject(new List<int> { 1, 2 }, converter));
        Assert.Throws<JsonReaderException>(() => JsonConvert.DeserializeObject<int>("\"x\"", converter));
    }
}
