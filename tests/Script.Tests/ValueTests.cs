namespace as3.Tests;

public class ValueTests : ScriptTest
{
    private static readonly object None = FlashCore.undefined;

    public static TheoryData<object?, int, double, bool> Conversions => new()
    {
        { " -7 ", -7, -7, true }, { "12abc", 0, double.NaN, true }, { -3.99, -3, -3.99, true }, { 1e10, int.MaxValue, 1e10, true },
        { double.PositiveInfinity, int.MinValue, double.PositiveInfinity, true }, { 2.5f, 2, 2.5, true }, { null, 0, double.NaN, false },
        { FlashCore.undefined, 0, double.NaN, false }, { "0", 0, 0, true }, { "", 0, double.NaN, false }, { true, 1, 1, true },
        { double.NaN, 0, double.NaN, false },
    };

    [Theory, MemberData(nameof(Conversions))]
    public void Converts_loosely(object? value, int whole, double number, bool truth) =>
        Assert.Equal((whole, number, truth), (WideCast.ToInt(value), WideCast.ToDouble(value), WideCast.ToBoolean(value)));

    [Fact]
    public void Adds_and_compares_loosely()
    {
        Assert.Equal(List(3, 3.5, "anull", "nullnull", "TrueFalse", int.MinValue, "undefinedx"), List(
            WideCast.add(1 as object, 2), WideCast.add(1 as object, 2.5), WideCast.add("a", null), WideCast.add(null, null), WideCast.add(true, false),
            WideCast.add(int.MaxValue as object, 1), WideCast.add(None, "x")));
        Assert.True(WideCast.CompareAnyType(None, null));
        Assert.True(WideCast.CompareAnyType("1", 1));
        Assert.True(WideCast.CompareAnyType(1, 1.0));
        Assert.False(WideCast.CompareAnyType(null, 0));
        Assert.False(WideCast.CompareAnyType(1, 1u));
        Assert.Equal((31, -1, 0), (WideCast.string2Int("0x1F"), WideCast.string2Int("0xFFFFFFFF"), WideCast.string2Int("x")));
    }

    [Fact]
    public void Globals()
    {
        FlashCore.trace("a", null, 3, true, 0.1 + 0.2);
        Assert.Equal("a\tnull\t3\tTrue\t0.3", Lines[^1]);
        Assert.Equal(["object", "number", "boolean", "object"], List(null, 3u, true, 1.5f).Select(FlashCore.typeof_));
        Assert.Equal(typeof(Array), FlashCore.getDefinitionByName("as3.Array"));
        Assert.Equal(typeof(Engine.Color), FlashCore.getDefinitionByName("Engine.Color"));
        Assert.Equal([null, null, null], new[] { "as3.Nothing", "", "as3.Array, Script=1=2" }.Select(FlashCore.getDefinitionByName));
        Assert.Equal("as3.Undefined", FlashCore.getQualifiedClassName(None));
        var array = new Array("a", "b");
        FlashCore.delete(array, 1);
        FlashCore.delete(array, 5);
        Assert.Equal("a,undefined", array.ToString());
    }

    [Fact]
    public void Numbers_know_whether_they_are_whole()
    {
        var number = new Number(5L);
        Assert.False(number == new Number(5.0));
        Assert.True(number == 5.0);
        Assert.Equal("-5", (-number).ToString());
        Assert.Equal("-5", number.ToString());
        Assert.Equal("7", (new Number(7L) % new Number(0L)).ToString());
        Assert.Equal(("3.14", "3", "5.00", "FF", "1.23E+003"), (
            __ExternNumber.toFixed(3.14159, 2), __ExternNumber.toFixed(2.5, 0), __ExternNumber.toFixed(5, 2),
            __ExternNumber.ToString(255, 16), __ExternNumber.toPrecision(1234.5678, 2)));
        Assert.Equal(("0", "-1", "0.00"), (TextForm.Of(-0.0), __ExternNumber.toFixed(-0.6, 0), __ExternNumber.toFixed(-0.001, 2)));
    }

    [Theory]
    [InlineData(2, 10, 1024)]
    [InlineData(-8, 1.0 / 3, double.NaN)]
    [InlineData(0.5, double.NegativeInfinity, double.PositiveInfinity)]
    [InlineData(-1, double.PositiveInfinity, double.NaN)]
    [InlineData(double.NegativeInfinity, 0.5, double.NaN)]
    [InlineData(double.NaN, 0, double.NaN)]
    public void Power(double src, double pow, double result) => Assert.Equal(result, Math.pow(src, pow));

    [Fact]
    public void Headings()
    {
        Assert.Equal((20, -20, 180, 180), (Gmath.dtRot(350, 10), Gmath.dtRot(10, 350), Gmath.dtRot(0, 180), Gmath.dtRot(0, 540)));
        Assert.Equal((0, 90, 180, -90), (Gmath.getAngle(0, 0, 0, -1), Gmath.getAngle(0, 0, 1, 0), Gmath.getAngle(0, 0, 0, 1), Gmath.getAngle(0, 0, -1, 0)));
        var place = Gmathf.relativePos(0, 0, 90, 10, 0);
        Assert.IsType<float>(place[0]);
        Assert.Equal(10, place.getDouble(0), 4);
        var shared = Gmath.relativePos_share(0, 0, 0, 10, 0);
        Gmath.relativePos_share(5, 5, 0, 10, 0);
        Assert.Equal(-5, shared.getDouble(1), 6);
        Assert.Equal(3, Gmath.synByRotation(Gmath.sepByRotation_shared(new(3.0, 4.0, 30.0))).getDouble(0), 6);
        var mover = FlashCore.createObject("x", 1.0, "y", 2.0, "rotation", 90);
        Gmath.relativeMove_O(mover, 3, 0);
        Assert.Equal(4, mover.getDouble("x"), 6);
    }

    [Fact]
    public void Lines_and_curves()
    {
        var line = new loomMVC.gmathLab.Line(0, 0, 2, 2);
        Assert.Equal(0.5, line.getHIndex(1, 1), 9);
        Assert.Equal((2, -1), (line.getHIndex(99, 99), line.getHIndex(-99, -99)));
        Assert.True(line.hitLine(new(0, 2, 2, 0)));
        Assert.False(line.hitLine(new(4, 0, 4, 9)));
        Assert.Equal(-0.0001, new loomMVC.gmathLab.Line(0, 1, 5, 1).k);
        var curve = new loomMVC.gmathLab.GBezierCurvePow2(0, 0, 1, 0, 1, 1);
        var point = curve.getPointAtReturnPoint(0.5, new(0, 0))!;
        Assert.Equal((0.75, 0.25, 2), (point.x, point.y, curve.Length));
        Assert.Equal(0, new loomMVC.gmathLab.GBezierCurvePow3(0, 0, 1, 0, 2, 0, 3, 1).getAngle_MathRAD(0), 9);
    }

    [Fact]
    public void Matrices()
    {
        var matrix = new flash.geom.Matrix(1, 0, 0, 1, 5, 7).concat(new(2, 0, 0, 2, 0, 0));
        Assert.Equal("(a = 2, b = 0, c = 0, d = 2, tx = 10, ty = 14)", matrix.ToString());
        matrix.invert();
        Assert.Equal((0.5, -5, -7), (matrix.a, matrix.tx, matrix.ty));
        matrix.createGradientBox(1638, 3276);
        Assert.Equal((1, 2, 819, 1638), (matrix.a, matrix.d, matrix.tx, matrix.ty));
    }

    [Fact]
    public void Texts()
    {
        Assert.Equal(("ell", "lo", "", ""), (
            __ExternString.substr("hello", 1, 3), __ExternString.substr("hello", 3, 10), __ExternString.substr("hello", 5), __ExternString.substr(null, 1)));
        Assert.Equal(("item010", "a100", "abc000", "abc"), (
            __ExternString.IncLastNumber("item009", 0), __ExternString.IncLastNumber("a99", 0),
            __ExternString.IncLastNumber("abc", 3), __ExternString.IncLastNumber("abc", 0)));
        Assert.Equal((12, 23, 0), (
            __ExternString.GetStringLastNumber("item12"), __ExternString.GetStringLastNumber("123"), __ExternString.GetStringLastNumber("7")));
        Assert.Equal("aXd", __ExternString.BatchReplace("abcd", new[] { "bc", "b", "" }, new[] { "X", "Y", "Z" }));
        var places = new List<int>();
        Assert.Equal("xLONGyLONG", __ExternString.BatchReplaceWithCallBack("xabyab", new[] { "ab" }, new[] { "LONG" }, (text, at) => places.Add(at)));
        Assert.Equal([1, 6], places);
        Assert.Equal((3, 4), (__ExternString.CountSubString("aaaa", "aa"), __ExternString.lastIndexOf("abcabc", "bc")));
        Assert.Equal((3, 1), (new RegexHandler("a", "g").Match("banana").Length, new RegexHandler("a", "i").Match("banana").Length));
        Assert.Equal("bXnana", new RegexHandler("a").Replace("banana", "X"));
    }

    [Fact]
    public void Numbers_and_days_as_texts()
    {
        Assert.Equal("0.3 and 0.30", mx.utils.StringUtil.substitute("{0} and {0:0.00}", 0.1 + 0.2));
        Assert.Equal((int.MaxValue, double.NaN), (FRef.getProperty(typeof(Number), "POSITIVE_INFINITY"), FRef.getProperty(typeof(Number), "NaN")));
        var day = new Date(new DateTime(2020, 5, 3, 12, 5, 9));
        Assert.Equal("2020-5-3 12:5:9", loomMVC.ui.utils.ObjectUtils.getDateString(day.time));
        var today = DateTime.Now;
        Assert.Equal(today.Year, loomMVC.ui.utils.ObjectUtils.getDateByString($"{today.Month}-{today.Day} 10:00")!.fullYear);
    }

    [Fact]
    public void Colours()
    {
        Assert.Equal(0xFF0000u, ExternColor.Color2RGB(new(1, 0, 0)));
        Assert.Equal(128 / 255f, ExternColor.ARGB2Color(0x80FF0000).a);
        Assert.Equal(new Engine.Color(1, 128 / 255f, 1, 1), ExternColor.TryConvertToColor("255, 128"));
        Assert.Equal(new Engine.Color(1, 0, 0), ExternColor.hexToColor("0x#FF0000"));
        Assert.Equal(Engine.Color.White, ExternColor.hexToColor("FF0000"));
    }

    [Fact]
    public void String_builders_are_pooled()
    {
        var builder = KX.Base.Helper.SGen.GetBuilder();
        Assert.Equal("12cd0.3", builder[1]["2"][new[] { 'c', 'd' }][0.1 + 0.2].End);
        Assert.Null(builder.End);
        Assert.Throws<FormatException>(() => KX.Base.Helper.SGen.Start("{1}", 3));
        Assert.Equal((0, "3-4"), (KX.Base.Helper.SGen.CountInUse, KX.Base.Helper.SGen.Start("{0}-{1}", 3, 4).End));
        Assert.False(KX.Base.Helper.SGen.CollectBuilder(-1));
        using var called = (KX.Base.Helper.SGen.Builder)FRef.callProperty(KX.Base.Helper.SGen.New, "AppendFormat", ["{0}-{1}", 3, 4])!;
        Assert.Equal("3-4", called.ToString());
    }
}
