namespace as3.Tests;

public class MemberTests : ScriptTest
{
    [Fact]
    public void Dynamic_objects_forget_what_is_undefined()
    {
        var made = FlashCore.createObject("a", 1, "b", null);
        Assert.Equal("(a, 1) | (b, null)", made.ToString());
        made[1] = 5;
        Assert.Equal(5, made["1"]);
        made[1] = FlashCore.undefined;
        Assert.False(made.ContainsKey("1"));
        Assert.IsType<Undefined>(made["1"]);
        Assert.Equal((null, 0, false), (made.getString("x"), made.getInt("x"), made.getBoolean("x")));
        Assert.True(AS3DynamicObject.Comparer(FlashCore.createObject("a", 1, "b", 2), FlashCore.createObject("b", 1, "a", 2)));
    }

    [Fact]
    public void Dictionaries_keep_objects_as_keys()
    {
        var key = new object();
        var dictionary = new AS3Dictionary { [key] = "o", [1.0] = "one" };
        Assert.Equal(("o", "one", true, 2), (dictionary[key], dictionary["1"], dictionary.ContainsKey(1), dictionary.Count));
        FlashCore.delete(dictionary, key);
        Assert.Equal(1, dictionary.Count);
        dictionary[null] = "nobody's";
        Assert.Equal(("nobody's", FlashCore.undefined), (new AS3Dictionary()[null], new AS3DynamicObject()["x"]));
        dictionary[null] = FlashCore.undefined;
    }

    [Fact]
    public void Framework_objects_have_members_by_name()
    {
        var thing = new Thing();
        thing.setProperty("number", "7");
        Assert.Equal(7, thing.getProperty("number"));
        Assert.Equal(12, thing.callProperty("Add", ["3", "9"]));
        Assert.Equal(10, ((MethodClosure)thing.getProperty("Add")!).call(null, [5]));
        Assert.Null(thing.getProperty("nothing"));
        Assert.Equal("Invalid Data, key : nothing, type: as3.Tests.MemberTests+Thing", Lines[^1]);
        Assert.StartsWith("不能为对象", Assert.Throws<Exception>(() => thing.setProperty("nothing", 1)).Message);
    }

    [Fact]
    public void Anything_has_members_by_name()
    {
        var array = new Array { [0] = "a", [5] = "f" };
        Assert.Equal(List(6, FlashCore.undefined, "f"), List(FRef.getProperty(array, "length"), FRef.getProperty(array, 3), FRef.getProperty(array, "5")));
        var map = new Map<string, object?>();
        Assert.Equal(0, FRef.getProperty(map, "Count"));
        Assert.Null(FRef.getProperty(map, "new"));
        Assert.True(map.ContainsKey("new"));
        FRef.setProperty(map, "new", 3);
        Assert.Equal(3, map["new"]);
        var plain = new Plain();
        FRef.setProperty(plain, "number", 2.5);
        Assert.Equal((2, 3, 3), (plain.number, FRef.incAndGet(plain, "number"), FRef.getProperty(plain, "number")));
        FRef.selfAdd(plain, "text", 2);
        Assert.Equal("t2", plain.text);
        Assert.Equal("undefined", FRef.getStringProperty(plain, "Join"));
        Assert.Equal("narrow", FRef.getProperty(plain, "record"));
        Assert.Equal("无法访问空对象的属性x", Assert.Throws<Exception>(() => FRef.getProperty(null, "x")).Message);
        Assert.Contains("对象里没有指定参数x", Assert.Throws<Exception>(() => FRef.setProperty(plain, "x", 1)).Message);
    }

    [Fact]
    public void Calls_fit_their_arguments()
    {
        var plain = new Plain();
        Assert.Equal("a|1,2,3", FRef.callProperty(plain, "Join", ["a", 1, 2, 3]));
        Assert.Equal("a|1", FRef.callProperty(plain, "Join", ["a", 1]));
        Assert.Equal(5, FRef.CallPropertyTypeConvert(plain, "Half", ["10"]));
        Assert.Equal("bc", FRef.callProperty("abcdef", "substr", [1, 2]));
        Assert.Null(FRef.callProperty(plain, "nothing", []));
        Assert.StartsWith("找不到对象", Lines[^1]);
        Assert.Equal(Math.E, FRef.getProperty(typeof(Math), "E"));
    }

    [Fact]
    public void Functions()
    {
        MethodClosure half = new(typeof(Plain).GetMethod("Half")!);
        Assert.Throws<ArgumentException>(() => half.apply(new Plain(), List(2.5)));
        Assert.Equal(1, half.apply(new Plain(), List(2.5, "more")));
        Assert.Equal((true, false), (
            MethodClosure.equals(new ActionClosure0(this, Functions), new ActionClosure0(this, Functions)),
            MethodClosure.equals(new ActionClosure0(this, Functions), new ActionClosure0(null, Functions))));
        Assert.Throws<InvalidCastException>(() => new ActionClosure2<object, int>(null, (a, b) => { }).apply(null, List(1, 2.0)));
        var got = new List<object?>();
        new MethodObject(values => got.AddRange(values)).call("r", ["a", "b"]);
        Assert.Equal(["r", "a", "b"], got);
        var bound = new BindingMethodClosure(new Plain(), "Fail", 1, false);
        Assert.False(MethodClosure.equals(bound, new BindingMethodClosure(bound.saveThis, "Half", 1, false)));
        Assert.EndsWith("BindingMethodClosure::类:as3.Tests.MemberTests+Plain 方法:Fail", string.Join('\n',
            Assert.Throws<Exception>(() => bound.call(null, [1])).Message.Split('\n')[..^1]));
    }

    [Fact]
    public void Objects_compare_inside()
    {
        var one = FlashCore.createObject("p", FlashCore.createObject("q", 1));
        var two = FlashCore.createObject("p", FlashCore.createObject("q", 2));
        Assert.Equal("p.q", loomMVC.ui.utils.ObjectUtils.compareObjectAndReturnFirstDiffKey(one, two, true));
        Assert.Equal("p", loomMVC.ui.utils.ObjectUtils.compareObjectAndReturnDiffs(one, two, true)!.ToString());
        Assert.True(loomMVC.ui.utils.ObjectUtils.equalObject(one, (AS3DynamicObject)loomMVC.ui.utils.ObjectUtils.copyObject(one)));
        var tree = FlashCore.createObject("a", new Array(1, 2));
        Assert.Equal("root.a[1]", loomMVC.ui.utils.ObjectUtils.deepSearchValue(tree, "2").ToString());
    }

    [Theory]
    [InlineData("2020-1-3 12:30", "-", "2020-1-3 12:30:0")]
    [InlineData("2020年5月3日12时30分15秒", "年", "2020-5-3 12:30:15")]
    [InlineData("12:30", "-", "--")]
    public void Dates(string text, string separator, string read) =>
        Assert.Equal(read, loomMVC.ui.utils.ObjectUtils.getDateString(loomMVC.ui.utils.ObjectUtils.getDateByString(text, separator)));

    [Theory]
    [InlineData(2048, "2048")]
    [InlineData(2560, "2.5K")]
    [InlineData(3221225472, "3G")]
    [InlineData(-3000, "-3000")]
    public void Sizes(double size, string text) => Assert.Equal(text, loomMVC.ui.utils.ObjectUtils.getSizeString(size));

    private sealed class Thing : AirObject
    {
        public int number = 0;

        public int Add(int a, int b = 5) => a + b;
    }

    private class Wide
    {
        public object record => "wide";
    }

    private class Narrow : Wide
    {
        public new string record => "narrow";
    }

    private sealed class Plain : Narrow
    {
        public int number = 0;
        public string text = "t";

        public string Join(string head, object[] rest) => head + "|" + string.Join(",", rest);

        public int Half(int value) => value / 2;

        public void Fail(int value) => throw new Error("no");
    }
}
