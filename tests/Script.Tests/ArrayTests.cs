namespace as3.Tests;

public class ArrayTests : ScriptTest
{
    private static Array Of(params object?[] values) => (Array)values;

    [Fact]
    public void Slots_may_be_missing()
    {
        var array = new Array { [10] = "x" };
        Assert.Equal(11, array.Length);
        Assert.Same(FlashCore.undefined, array[3]);
        Assert.Equal((null, 0, double.NaN), (array.getObject(3), array.getInt(3), array.getDouble(3)));
        Assert.Null(array.getElement<object>(3));
        array[-1] = "below";
        Assert.Equal(11, array.Length);
        Assert.Equal("x", array["10"]);
        Assert.Equal("x", array[10.0 as object]);
        array["a"] = 1;
        Assert.IsType<Undefined>(array["a"]);
        array.Length = 3;
        Assert.Equal((3, 3), (array.Length, array.push("y")));
        Assert.Equal(1, new Array(5 as object).Length);
    }

    [Fact]
    public void Typed_reads_convert()
    {
        var array = Of(2.5, 3.5, "7", null, true);
        Assert.Equal((2, 4, 7, 0, 1), (array.getInt(0), array.getInt(1), array.getInt(2), array.getInt(3), array.getInt(4)));
        Assert.Equal("3.5", array.getString(1));
        Assert.Equal("7", array.getElement<string>(2));
        Assert.Null(array.getElement<string>(0));
        array[9] = FlashCore.undefined;
        Assert.Throws<InvalidCastException>(() => array.getInt(9));
    }

    [Fact]
    public void Texts()
    {
        var array = Of(1, null);
        array.Length = 3;
        Assert.Equal("1,,undefined", array.ToString());
        Assert.Equal("1-2", Of(1, 2).join("-"));
        Assert.Throws<NullReferenceException>(() => array.join(","));
        Assert.Equal("0: a | 2: c", new Array { [0] = "a", [2] = "c" }.print());
    }

    [Fact]
    public void Ends()
    {
        var array = new Array();
        Assert.Equal((-1, 0, 2), (array.push(), array.push("a"), array.push("b", "c")));
        Assert.Equal(5, array.unshift("x", "y"));
        Assert.Equal("x,y,a,b,c", array.ToString());
        Assert.Equal(("c", "x"), (array.pop(), array.shift()));
        Assert.Null(new Array().shift());
        Assert.Equal("数组为空，无法使用pop(), dic.Count = 0", Assert.Throws<Exception>(() => new Array().pop()).Message);
    }

    [Fact]
    public void Holes_move_with_the_rest()
    {
        var array = new Array { [0] = "a", [2] = "c" };
        array.unshift("x");
        Assert.Equal("x,a,undefined,c", array.ToString());
        array.insertAt(1, "y");
        Assert.Equal("x,y,a,undefined,c", array.ToString());
        Assert.Equal("a", array.removeAt(2));
        Assert.IsType<Undefined>(array.removeAt(2));
        Assert.Equal("x,y,undefined,c", array.ToString());
        Assert.Equal("x", array.splice(0, 1)[0]);
        Assert.Equal("y,c", array.ToString());
    }

    [Fact]
    public void Enumerators_still_see_removed_slots()
    {
        var array = Of("a", "b", "c");
        var seen = new List<object?>();
        foreach (var value in array)
        {
            seen.Add(value);
            array.pop();
        }
        Assert.Equal(["a", "b", "c"], seen);
        var filled = new Array { [2] = "c", [0] = "a", [1] = "b" };
        filled.unshift("x");
        Assert.Equal([0, 1, 2, 3], filled.Keys);
    }

    [Fact]
    public void Variable_arguments_can_be_omitted_in_calls_by_name()
    {
        var array = Of("a", "b");
        FRef.callProperty(array, "splice", [0, 1]);
        FRef.callProperty(array, "push", []);
        Assert.Equal("b", array.ToString());
        Assert.Equal("b", FRef.callProperty(array, "concat", [])!.ToString());
        FRef.callProperty(array, "push", ["c"]);
        Assert.Equal("b,c", array.ToString());
        Assert.Equal("b,c,d,e", array.concat(Of("d", "e")).ToString());
    }

    [Theory]
    [InlineData(1, 2, "b,c", "a,x,y,d")]
    [InlineData(-1, 1, "d", "a,b,c,x,y")]
    [InlineData(1, 0, "", "a,x,y,b,c,d")]
    [InlineData(-9, 0, "", "x,y,a,b,c,d")]
    public void Splice(int start, int count, string removed, string left)
    {
        var array = Of("a", "b", "c", "d");
        Assert.Equal(removed, array.splice(start, count, "x", "y").ToString());
        Assert.Equal(left, array.ToString());
    }

    [Fact]
    public void Search_tells_types_apart()
    {
        object boxed = 2;
        var array = Of(2.0, boxed, 2);
        Assert.Equal((1, -1, 1), (array.indexOf(2), array.indexOf("2"), array.lastIndexOf(boxed)));
    }

    [Fact]
    public void Sorts()
    {
        string Sorted(Action<Array> sort, params object?[] values)
        {
            var array = Of(values);
            sort(array);
            return array.ToString();
        }
        Assert.Equal("1,10,9", Sorted(array => array.sort(), 10, 9, 1));
        Assert.Equal("1,9,10", Sorted(array => array.sort(16), 10, 9, 1));
        Assert.Equal("c,b,a,undefined", Sorted(array => array.sort(2), "b", FlashCore.undefined, "a", "c"));
        Assert.Equal("b,a", Sorted(array => array.sort(18), "b", "a"));
        Assert.Equal("1,2,3", Sorted(array => array.sort((a, b) => (int)a! - (int)b!), 3, 2, 1));
        MethodClosure byTens = new FunctionClosure2<object, object, object>(null, (a, b) => (int)a / 10 - (int)b / 10);
        Assert.Equal("5,3,12,11,27", Sorted(array => array.sort(byTens), 12, 5, 27, 11, 3));
    }

    [Fact]
    public void Sorts_by_fields()
    {
        var points = Of(new flash.geom.Point(2, 1), new flash.geom.Point(10, 1), new flash.geom.Point(2, 0));
        points.sortOn(Of("x", "y"), Of(16u, 16u));
        Assert.Equal([0.0, 1.0, 1.0], points.ToList<flash.geom.Point>().Select(point => point!.y));
        points.sortOn("x", 0);
        Assert.Equal(10, points.getElement<flash.geom.Point>(0)!.x);
    }
}
