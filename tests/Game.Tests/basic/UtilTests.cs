using Engine;
using DescriptionAttribute = System.ComponentModel.DescriptionAttribute;

namespace Game.Tests.basic;

public class UtilTests : Listening
{
    private sealed class Mark : Component;

    private enum Kind
    {
        [Description("first")]
        One,
        Two,
    }

    private class Base
    {
        public int number;
        public string text = "";
        public int[]? shared;
    }

    private sealed class Derived : Base;

    [Theory]
    [InlineData(5, 0, 3, 2)]
    [InlineData(3, 0, 3, 0)]
    [InlineData(-1, 0, 3, 2)]
    [InlineData(7, 3, 0, 1)]
    [InlineData(9, 4, 4, 4)]
    [InlineData(int.MinValue, 0, int.MaxValue, int.MaxValue - 1)]
    public void Values_wrap_around(int value, int a, int b, int result) => Assert.Equal(result, Util.Clamp(value, a, b));

    [Fact]
    public void Numbers_round_to_a_unit()
    {
        Assert.Equal([3, -3, 2, 0], new[] { 2.5f, -2.5f, 2.4f, 0 }.Select(value => Util.ClosestOf(value, 1)));
        Assert.Equal(-2, Util.FloorOf(-2.5f, 1));
        Assert.Equal((15000000, 0), (Util.SecToTick(1.5f), Util.SecToTick(0.0001f)));
        Assert.Equal(new Vector3(2, 0, 0), Util.Project(new(2, 3, 0), new(5, 0, 0)));
        Assert.Equal(Vector3.Zero, Util.Project(new(2, 3, 0), Vector3.Zero));
    }

    [Fact]
    public void Distances_on_the_ground_leave_height_out() =>
        Assert.Equal([true, false], new[] { 4f, 6f }.Select(distance => Util.CheckOutOfDistance2D(Vector3.Zero, new(3, 9, 4), distance)));

    [Fact]
    public void Trees_are_walked_from_the_root()
    {
        var root = new SceneObject("A");
        var child = new SceneObject("B", root);
        var deep = new SceneObject("C", child);
        var other = new SceneObject("D", root);
        deep.Add<Mark>();
        root.Add<Mark>();
        Assert.Equal("/A/B/C", Util.GetSceneObjectPath(deep));
        Assert.Equal("A", Util.GetFullPath(root));
        Assert.Equal([root, child], Util.GetFullFather(deep));
        Assert.Same(root, Util.CheckParentExist<Mark>(deep));
        Assert.Equal((-1, 1), (Util.GetTransformIndex(root), Util.GetTransformIndex(other)));
        Assert.Equal([root.Get<Mark>()!, deep.Get<Mark>()!], Util.FindScriptsInAllChildren<Mark>(root));
        Assert.Single(Util.FindScriptsInAllChildren<Mark>(root, thing => thing == child));

        var names = "";
        Util.DoAllChild(root, thing => names += thing.Name);
        Assert.Equal("ABCD", names);
        deep.SetActive(false);
        child.SetActive(false);
        Assert.Equal([child], Util.FindAllHideNode(root));
        root.DestroyNow();
        Util.DoAllChild(root, _ => throw new InvalidOperationException());
        Assert.Null(Util.GetRoot(root));
    }

    [Fact]
    public void Plain_values_are_copied_to_the_same_class_or_a_subclass()
    {
        var copy = new Derived { text = "own" };
        Util.Copy(new Base { number = 5, text = "new", shared = [1] }, copy, "text");
        Assert.Equal((5, "own", null), (copy.number, copy.text, copy.shared));
        Util.Copy(copy, new Base());
        Assert.Equal(["同一个类或者子类才能复制属性.from:Derived to:Base"], Errors);
    }

    [Fact]
    public void Collections_and_enumerations()
    {
        Assert.Equal([KeyValuePair.Create("a", "b")], Util.ArrayToDictionary(["a", "b", "c"]));
        var all = new List<int> { 1, 2, 3 };
        Assert.Same(all, Util.GetRandomElements(all, 3));
        var some = Util.GetRandomElements(all, 2);
        Assert.Equal(some.Order(), all[1..].Order());
        Assert.Equal(["first", ""], Util.GetEnumAllDesc<Kind>());
        Assert.Equal("first", Util.GetEnumDesc(Kind.One));
        Assert.Equal("UtilTests.Collections_and_enumerations", Util.GetDelegateName(Collections_and_enumerations));
        Assert.NotEqual(Util.GenerateGUID(), Util.GenerateGUID());
    }

    [Fact]
    public void Files_are_listed_by_their_path_from_the_folder()
    {
        var folder = Directory.CreateTempSubdirectory("files").FullName;
        foreach (var name in new[] { "b/C.txt", "a.Meta", "a.txt", "x/.svn/y.txt", "b/__copy__/z.txt" })
        {
            Directory.CreateDirectory(Path.GetDirectoryName($"{folder}/{name}")!);
            File.WriteAllText($"{folder}/{name}", "");
        }
        Assert.Equal(["p/a.txt", "p/b/C.txt"], Util.GetAllFileList(folder + "/", "p/"));
        Directory.Delete(folder, true);
        Assert.Empty(Util.GetAllFileList(folder, null));
    }

    [Fact]
    public void Threads_fail_alone_and_stop_when_asked()
    {
        var failing = Util.SafeCreateThread(() => throw new InvalidOperationException("broken"));
        failing.Start();
        failing.Join();
        Assert.Contains("error:broken StackTrace:", Assert.Single(Errors));

        var waiting = Util.SafeCreateStoppableThread(stop => stop.WaitHandle.WaitOne());
        waiting.Start();
        Util.SafeAbortThread(waiting);
        Assert.False(waiting.IsAlive);
        Assert.Single(Errors);
    }
}
