using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Tests;

public class RecordTests : CoreTest
{
    private sealed class Notes : ListJsonData<Notes, Note>;

    private sealed class Pictures(CompareOptions options, params string[] patterns)
        : FilterData<WhiteList>((int)options, new FileExtensions([.. patterns.Select(pattern => FileExtension.Create(pattern, ""))]))
    {
        public override bool Filter(string? target) => Verify(target);
    }

    [Fact]
    public void A_record_survives_serialisation()
    {
        var note = new Note { title = "灯 \"a\"", count = 3, color = new(1, 0.25f, 0), lines = ["x", "y"], inner = new() { title = "in" } };
        var text = UtilsJson<Note>.ConvertToJsonString(note);
        Assert.Equal("""{"title":"灯 \"a\"","count":3,"color":{"r":1,"g":0.25,"b":0,"a":1},"lines":["x","y"],"inner":{"title":"in","count":0,"color":{"r":0,"g":0,"b":0,"a":0},"lines":[],"inner":null}}""", text);
        Assert.Equal(text, UtilsJson<Note>.ConvertToJsonString(UtilsJson<Note>.ConvertFromJsonString(text)));
        Assert.Empty(UtilsJson<Note>.ConvertFromJsonString("""{"title":"a","lines":null}""")!.lines);
        Assert.Null(new Note().ToString());
        Assert.Null(UtilsJson<Note>.ConvertFromJsonString("{"));
    }

    [Fact]
    public void Only_an_edit_that_changes_a_value_makes_a_record_dirty()
    {
        var note = new Note { title = "a", count = 1 };
        Assert.False(note.ApplyData(new Note { title = "a", count = 1 }, false));
        Assert.False(note.ApplyData(new Note { title = "a", count = 2 }, true));
        Assert.Equal(2, note.count);
        Assert.True(note.ApplyData(new Note { title = "a", count = 3 }, false));
        Assert.False(note.ApplyData(new Note(), false));
        Assert.True(note.Dirty);
    }

    [Fact]
    public void A_list_merges_its_elements_by_key()
    {
        var notes = new Notes();
        notes.AddElements([new() { title = "b", count = 1 }, new() { title = "a" }]);
        notes.AddElements([new() { title = "b", count = 5 }, new() { title = "c" }, new()]);
        Assert.Equal([("b", 5), ("a", 0), ("c", 0)], notes.List.Select(note => (note.Key, note.count)));
        notes.Sort(false);
        Assert.Equal(["c", "b", "a"], notes.List.Select(note => note.Key));
        var copy = new Notes();
        Assert.True(copy.ApplyData(notes, false));
        Assert.False(copy.ApplyData(notes, false));
    }

    [Fact]
    public void Filters_match_every_pattern_and_whitelists_ignore_case()
    {
        Assert.False(new Pictures(CompareOptions.EndsWith, "png", "jpg").Filter("a.png"));
        Assert.True(new Pictures(CompareOptions.EndsWith | CompareOptions.IgnoreCase, "png").Filter("A.PNG"));
        Assert.False(new Pictures(CompareOptions.StartWith, "png").Filter("a.png"));
        var list = WhiteList.Create();
        Assert.Equal([".*.*"], list.Extensions.Extensions);
        Assert.Equal(3, list.AddTargets(["abc", "abc", "ABC", ""]));
        Assert.Equal(["abc", "ABC"], list.List);
        Assert.True(list.Contains("aBc"));
        var copy = WhiteList.Create();
        copy.ApplyData(list, false);
        list.Clear();
        Assert.Equal(["abc", "ABC"], copy.List);
    }

    [Fact]
    public void Strict_comparison_respects_order_and_ignores_case()
    {
        Assert.Equal(
            [false, true, false, true, true, false],
            [
                UtilsArray.Diff(null, null), UtilsArray.Diff(null, []),
                UtilsArray.Diff(["b", "a"], ["a", "b"]), UtilsArray.Diff(["b", "a"], ["a", "b"], true),
                UtilsArray.Diff(["A"], ["a"]), UtilsArray.Diff(["A"], ["a"], true),
            ]);
        List<Note> notes = [new() { title = "a" }, new() { title = "b" }];
        Assert.False(UtilsArray.Diff(notes, [notes[1], notes[0]]));
        Assert.True(UtilsArray.Diff(notes, [notes[1], notes[0]], true));
        Assert.True(UtilsArray.Diff(notes, [notes[1], notes[1]]));
        Assert.Equal([true, false, true], [UtilsBytes.CheckBytes(6, 2), UtilsBytes.CheckBytes(6, 0), UtilsBytes.CheckBytes(0, 0)]);
        Assert.Equal([4, 0], [UtilsBytes.SetBytes(6, 2, false), UtilsBytes.SetBytes(6, 0, false)]);
    }
}
