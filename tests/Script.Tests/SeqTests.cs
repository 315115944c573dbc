namespace as3.Tests;

public class SeqTests
{
    private static Seq<int> Of(params int[] values) => values;

    [Fact]
    public void Reads_and_writes_past_the_end()
    {
        var seq = new Seq<int> { [5] = 7 };
        Assert.Equal([0, 0, 0, 0, 0, 7], seq);
        Assert.Equal(0, seq[99]);
        Assert.Throws<ArgumentOutOfRangeException>(() => seq[-1]);
        seq.Length = 2;
        seq.length = 3;
        Assert.Equal([0, 0, 0], seq);
        Assert.Equal("Seq::Last Error! Count == 0", Assert.Throws<Exception>(() => new Seq<int>().Last).Message);
    }

    [Fact]
    public void Edits()
    {
        var seq = Of(1, 2, 3);
        Assert.Same(seq, seq.splice(1, 1, 8, 9));
        Assert.Equal([1, 8, 9, 3], seq);
        Assert.Throws<ArgumentException>(() => seq.splice(3, 5, 4));
        Assert.Equal(5, seq.push(4));
        Assert.Equal((4, 1), (seq.pop(), seq.shift()));
        seq.QueuePush(5);
        Assert.Equal((3, 5, 8), (seq.QueuePop(), seq.PopFirst(), seq.removeAt(0)));
        seq.insertAt(10, 6);
        Assert.Equal([9, 6], seq);
    }

    [Fact]
    public void Toolkit()
    {
        Assert.Equal([Of(1, 2), Of(3, 4)], Of(1, 2, 3, 4, 5).Partition(2));
        Assert.Equal([2, 3, 1], Of(1, 2, 3).Scroll(4));
        Assert.Equal([1, 2], Of(1, 2, 1).Unique);
        Assert.Equal(-1, Of(3, 1, 1).LastMatch(value => value == 3, -1));
        Assert.Equal([4, 6], Of(1, 2, 3, 4).MergeBy(value => value % 2, (a, b) => a + b));
        Assert.Equal([1, 2, 3, 4, 5], Of(1, 2, 3, 4, 5).RandItems(10).Order());
        Assert.Equal("1,-2", Of(1, -2).join(","));
        Assert.True(double.IsNaN(Of().Frequency(value => true)));
        Assert.Equal(-1, Of(1, 2).CompareTo(Of(1, 3)));
    }

    [Fact]
    public void Marked_elements_are_removed_after_the_loop()
    {
        var seq = Of(1, 2, 1);
        seq.DoSeq((value, i) => seq.DoSeqRemover_Reg(0));
        Assert.Equal(3, seq.Count);
        seq.DoSeq(value => { });
        Assert.Equal([2], seq);
    }

    [Fact]
    public void Edits_in_place()
    {
        Assert.Equal([1], Of().Append([1, 1]));
        Assert.Equal([2, 1], Of(1, 2).Xor(1).Xor(1));
        Assert.Equal([5, 3, 1], Of(1, 3, 1).Replace(1, 5));
        Assert.Equal([2, 1], Of(1, 2, 1) - 1);
        Assert.Equal([2], Of(1, 2, 1) - Of(1));
        Assert.Equal([0, 0, 0, 0, 10, 20], Seq<int>.Parse(3, i => i * 10));
    }

    [Fact]
    public void Only_one_sort_is_stable()
    {
        Seq<string> words = new[] { "a1", "b0", "c1" };
        int Compare(string a, string b) => a[1] - b[1];
        Assert.Equal(["b0", "c1", "a1"], words.SortBy(Compare));
        words.sort(Compare);
        Assert.Equal(["b0", "a1", "c1"], words);
        Assert.Equal(["a", "b", "c"], new Seq<string> { "c", "a", "b" }.SortBy(word => word));
    }

    [Fact]
    public void Map_raises_an_event_for_every_change()
    {
        var heard = new List<string>();
        var map = new Map<string, int>(cacheKeySeq: true);
        map.OnChange += key => heard.Add("change " + key);
        map.OnAdd += (key, value) => heard.Add("add " + value);
        map.OnSet += (key, value) => heard.Add("set " + value);
        map.OnDel += key => heard.Add("delete " + key);
        map["a"] = 1;
        map["a"] = 2;
        map.AppendValue("a", 3, (x, y) => x + y);
        map.Remove("x");
        Assert.False(map.SafeRemove("x"));
        Assert.Equal(["change a", "add 1", "change a", "set 2", "change a", "set 5", "change a", "change x", "delete x"], heard);
        map["b"] = 1;
        map.Remove("a");
        map["a"] = 1;
        Assert.Equal(["b", "a"], map.KeySeq);
        Assert.Equal("[[\"Map\"], {\"b\" : \"1\"}, {\"a\" : \"1\"}]", map.ToString());
    }

    [Fact]
    public void Chain_has_a_cursor()
    {
        var chain = new Chain<string>();
        Assert.False(chain.MoveHead());
        Assert.Null(chain.PopFirst());
        chain.Add("b");
        chain.Add("c");
        chain.AddAtFirst("a");
        Assert.True(chain.Contains("b"));
        chain.RemoveCurrent();
        Assert.Equal(("c", 2), (chain.Current, chain.Count));
        chain.Clear();
        Assert.Equal(("c", false), (chain.Current, chain.MoveNext()));
        chain.Add("d");
        chain.RemoveX(value => true);
        Assert.Equal((null, null, 0), (chain.Head, chain.Tail, chain.Count));
    }
}
