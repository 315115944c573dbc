using KX.Basic;

namespace Game.Tests.basic;

public class SeqTests
{
    private static readonly Seq<int> Five = [0, 1, 2, 3, 4];

    [Fact]
    public void Parts_of_a_list_stop_at_its_ends()
    {
        Assert.Equal([2, 3], Five.Sub(2, 2));
        Assert.Equal([3, 4], Five.Sub(3, int.MaxValue));
        Assert.Empty(Five.Sub(9, 2));
        Assert.ThrowsAny<ArgumentException>(() => Five.Sub(-1, 2));
        Assert.Equal([0, 1], Five.Left(2));
        Assert.Equal([3, 4], Five.Right(2));
        Assert.Empty(Five.Right(0));
        Assert.Equal(Five, Five.Right(9));
        Assert.NotSame(Five, Five.Right(9));
        Assert.False(Five.TryGet(-1, out var missing));
        Assert.Equal(0, missing);
        Assert.Equal(0, new Seq<int>([7]).SecondOrDefault);
    }

    [Fact]
    public void Ends_serve_as_stack_and_queue()
    {
        var seq = new Seq<int>();
        seq.QueuePush(1);
        seq.QueuePush(2);
        Assert.Equal(1, seq.QueuePop());
        seq.StackPush(3);
        Assert.Equal(3, seq.StackPop());
        Assert.Equal(2, seq.PopFirst());
        Assert.Equal(0, seq.PopFirst());
        Assert.Equal(0, seq.StackPop());
    }

    [Fact]
    public void Set_operations_look_at_equal_items()
    {
        Assert.Equal(["a"], new Seq<string>().Append(["a", "a"]));
        Assert.Empty(new Seq<string>().Xor(["a", "a"]));
        Assert.Equal(["y", "z", "x"], new Seq<string>(["x", "z", "x"]).Replace("x", "y"));
        Assert.Equal(["z", "y"], new Seq<string>(["z"]).Replace("x", "y"));
        Assert.Equal([3, 1, 2], new Seq<int>([3, 1, 3, 2, 1]).Unique);
        Assert.Equal([1], new Seq<int>([1, 2, 3, 2]) - (IEnumerable<int>)[2, 3]);
        Assert.Equal([1, 3, 2], new Seq<int>([1, 2, 3, 2]) - 2);
    }

    [Fact]
    public void Sorting_keeps_the_original_unless_asked_to()
    {
        var random = new System.Random(5);
        var seq = Seq<int>.Parse(500, _ => random.Next(100));
        var sorted = seq.SortBy((a, b) => a.CompareTo(b));
        Assert.Equal(seq.AsArray.Order(), sorted);
        Assert.NotEqual(seq, sorted);
        Assert.Equal(seq.AsArray.OrderDescending(), seq.SortByX(item => -item));
    }

    // Which of several equal items comes first is the same wherever the game runs.
    [Fact]
    public void Equal_items_always_end_up_in_the_same_places() =>
        Assert.Equal(["b2", "b1", "a3", "a1", "a2"], new Seq<string>(["a1", "b1", "a2", "b2", "a3"]).SortBy(text => text[0] == 'a' ? 1 : 0));

    [Fact]
    public void Items_marked_during_a_pass_go_after_it()
    {
        var seen = new List<string>();
        var seq = new Seq<string>(["a", "b", "a"]);
        seq.DoSeq(item =>
        {
            seen.Add(item);
            if (seen.Count == 1)
                seq.DoSeqRemover_Reg(0);
            if (item == "b")
                seq.Add("c");
        });
        Assert.Equal(["a", "b", "a", "c"], seen);
        Assert.Equal(["b", "c"], seq);
    }

    [Fact]
    public void Items_can_be_classed_folded_and_cut_into_rows()
    {
        Seq<int> seq = [1, 2, 3, 4];
        var classes = seq.Classify(item => item % 2 == 0);
        Assert.Equal([1, 3], classes["False"]);
        Assert.Equal([2, 4], classes["True"]);
        Assert.Equal([4, 6], seq.MergeBy(item => item % 2, (a, b) => a + b).Order());
        Assert.Equal("1234", seq.Map(item => item.ToString()).Reduce((a, b) => a + b));
        Assert.Throws<InvalidOperationException>(() => new Seq<int>().Reduce((a, b) => a + b));

        var rows = Seq<int>.Parse(7, item => item).Partition(-3);
        Assert.Equal([[0, 1, 2], [3, 4, 5]], rows);
        Assert.Empty(seq.Partition(0));
        Assert.Equal([2, 3, 4, 1], seq.Scroll(1));
        Assert.Equal([11, 22], seq.MergeWith((a, b) => a + b, [10, 20]));
    }

    [Fact]
    public void The_greatest_of_equal_items_is_the_last()
    {
        var seq = new Seq<string>(["a1", "b1", "b2"]);
        Assert.Equal("b2", seq.GetMaxBy((a, b) => a[0].CompareTo(b[0])));
        Assert.Equal("b2", seq.LastMatch(item => item[0] == 'b', ""));
        Assert.True(double.IsNaN(new Seq<int>().Frequency(_ => true)));
    }

    [Fact]
    public void Lists_compare_by_length_and_then_by_items()
    {
        Assert.True(Five.CompareTo(new List<int> { 9 }) > 0);
        Assert.True(Five.CompareTo(new List<int> { 0, 1, 2, 4, 0 }) < 0);
        Assert.Equal(0, Five.CompareTo(Five.Clone));
        Assert.Equal(-1, Five.CompareTo("text"));
        Assert.Equal("Seq<Int32>(2): 1 2", new Seq<int>([1, 2]).ToString());
    }

    [Fact]
    public void Chance_takes_each_place_once()
    {
        Assert.Equal(Five, Five.Shuffle.Order());
        Assert.Equal(3, Five.RandItems(3).Distinct().Count());
        Assert.Equal(5, Five.RandItems(99).Count);
        Assert.Contains(Five.Rand, Five);
        Assert.Throws<ArgumentOutOfRangeException>(() => new Seq<int>().Rand);
    }
}
