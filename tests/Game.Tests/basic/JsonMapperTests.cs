using Newtonsoft.Json;

namespace Game.Tests.basic;

public class JsonMapperTests : Listening
{
    [JsonCanInherit]
    public class Step
    {
        public string name = "";
        public List<Step>? steps;
    }

    public class Walk : Step
    {
        public float speed;
        public PropertyValue? target;
    }

    public class Wait : Step
    {
        public int frames;
        public new string name = "wait";
    }

    [JsonCanInherit]
    public class Stranger
    {
        public static int Made;

        public Stranger() => Made++;
    }

    public class Plain
    {
        public int number;
        public long big;
        public float real;
        public DayOfWeek day;
        public int? none;
        public PropertyValue? tagged;
        public int[]? array;
        public List<int>? list;
        public Dictionary<string, int>? texts;
        public Dictionary<DayOfWeek, int>? days;
        public Plain? inner;

        public int Doubled => number * 2;
    }

    [Fact]
    public void Records_come_back_in_their_own_class()
    {
        var tree = new Step { name = "root", steps = [new Walk { speed = 0.1f, target = new("door") }, new Wait { frames = 3 }, null!, new Walk { speed = float.NaN }] };
        var text = JsonMapper.ToJson(tree, true);
        Assert.Contains("\n            \"__type\": \"Game.Tests.basic.JsonMapperTests+Walk\",", text);
        var read = JsonMapper.ToObject<Step>(text)!;
        Assert.Equal(0.1f, Assert.IsType<Walk>(read.steps![0]).speed);
        Assert.Equal("door", ((Walk)read.steps[0]).target!.String);
        Assert.Equal((3, "wait"), (Assert.IsType<Wait>(read.steps[1]).frames, ((Wait)read.steps[1]).name));
        Assert.Null(read.steps[2]);
        Assert.Equal(text, JsonMapper.ToJson(read, true));
        Assert.Empty(Errors);
    }

    // A file may name any class of the system: none but the expected records may ever be made.
    [Theory]
    [InlineData("System.Diagnostics.Process")]
    [InlineData("Game.Tests.basic.JsonMapperTests+Stranger")]
    [InlineData("Game.Tests.basic.JsonMapperTests+Plain")]
    [InlineData("Nobody")]
    public void Only_fitting_records_are_made_by_name(string name)
    {
        Stranger.Made = 0;
        var read = JsonMapper.ToObject<Step>($"{{\"__type\":\"{name}\",\"name\":\"kept\"}}");
        Assert.Equal("kept", Assert.IsType<Step>(read).name);
        Assert.Equal(["找不到类名对应的类型:" + name], Errors);
        Assert.Equal(0, Stranger.Made);
    }

    [Fact]
    public void Values_are_fitted_to_their_fields()
    {
        var read = JsonMapper.ToObject<Plain>("""
            { /* a comment */ "number": -2.9, 'big': 5000000000, "real": 3, "day": 2, "none": null, "tagged": 7.5, "Doubled": 1, "unknown": { "a": [1] },
              "array": [1, 2.5], "list": { "2": 9, "0": 7, "x": 1 }, "texts": { "a": 1, "Count": 2 }, "days": { "Monday": 4, "Noday": 5 }, "inner": { "number": 4294967297, "array": [] } }
            """)!;
        Assert.Equal((-2, 5000000000, 3f, DayOfWeek.Tuesday, null), (read.number, read.big, read.real, read.day, read.none));
        Assert.Equal(PropertyValue.enType.Float, read.tagged!.PropType);
        Assert.Equal([1, 2], read.array!);
        Assert.Equal([7, 0, 9], read.list!);
        Assert.Equal((1, 2), (read.texts!["a"], read.texts["Count"]));
        Assert.Equal([KeyValuePair.Create(DayOfWeek.Monday, 4)], read.days!);
        Assert.Equal(1, read.inner!.number);
        Assert.Empty(read.inner.array!);
        Assert.Equal(2, Errors.Count);
    }

    [Theory]
    [InlineData("{\"number\": null}")]
    [InlineData("{\"number\": \"x\"}")]
    [InlineData("{\"tagged\": true}")]
    [InlineData("{\"number\": [1]}")]
    [InlineData("{\"inner\": {")]
    public void What_does_not_fit_is_an_error(string text) => Assert.ThrowsAny<JsonException>(() => JsonMapper.ToObject<Plain>(text));

    [Fact]
    public void Nesting_has_an_end()
    {
        Assert.NotEmpty(JsonMapper.ToJson(Nested(100)));
        Assert.Throws<JsonWriterException>(() => JsonMapper.ToJson(Nested(101)));

        static List<object> Nested(int depth) => depth == 0 ? [] : [Nested(depth - 1)];
    }

    [Fact]
    public void Tagged_values_keep_their_kind()
    {
        var value = new PropertyValue("5", PropertyValue.enType.Long) { Int = 6 };
        Assert.Equal((6L, 6, "6"), (value.Long, value.Int, value.String));
        Assert.Equal(0, value.Float);
        value.String = "x";
        value.SetValue(new PropertyValue(1f));
        Assert.Equal(6L, value.Value);
        Assert.Equal(["不能转换。属性类型是:Long 目标类型是:Float", "不能设置。属性类型是:Long 目标类型是:String", "类型不同不能设置，属性类型是:Long 目标类型是:Float"], Errors);
        Assert.Throws<OverflowException>(() => new PropertyValue(1L << 40).Int);
        Assert.Equal("{1:5,3:2}", JsonTools.ToArrayString([0, 5, 0, 2]));
    }

    [Fact]
    public void Files_are_written_with_their_folder()
    {
        var folder = Directory.CreateTempSubdirectory("json").FullName;
        JsonTools.WriteJsonFile(folder + "/a/b.json", "{}");
        Assert.Equal("{}"u8, File.ReadAllBytes(folder + "/a/b.json"));
        Directory.Delete(folder, true);
    }
}
