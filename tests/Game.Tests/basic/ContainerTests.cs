using LoomC.DataStruct.Array;

namespace Game.Tests.basic;

public class ContainerTests
{
    private sealed class Ranked(int rank) : IHeapItem<Ranked>
    {
        public int Rank { get; set; } = rank;
        public int HeapIndex { get; set; }
        public int CompareTo(Ranked? other) => Rank.CompareTo(other!.Rank);
    }

    [Fact]
    public void A_heap_gives_the_greatest_first_and_lets_items_rise()
    {
        var heap = new Heap<Ranked>(5);
        var items = new[] { 1, 3, 5, 2, 0 }.Select(rank => new Ranked(rank)).ToArray();
        foreach (var item in items)
            heap.Add(item);
        items[4].Rank = 9;
        heap.UpdateItem(items[4]);
        Assert.Equal([9, 5, 3, 2, 1], Enumerable.Range(0, 5).Select(_ => heap.RemoveFirst().Rank));
    }

    [Fact]
    public void A_ring_keeps_the_newest_items()
    {
        var ring = new LoopQueue<object?>(3);
        ring.Push("a");
        ring.Push("b");
        Assert.Equal((null, "a", "b"), (ring[0], ring[1], ring[2]));
        ring.Push("c");
        ring.Push("d");
        Assert.Equal(("d", "b"), (ring.Current, ring.Next));
        Assert.Equal(("d", "c", "b"), (ring.Pop(), ring.Pop(), ring.Pop()));
        Assert.Contains("Pop()", Assert.Throws<InvalidOperationException>(() => ring.Pop()).Message);
    }

    [Fact]
    public void Trees_merge_what_has_the_same_name()
    {
        var tree = new TreeNode<string>("root");
        tree.AddChild(new("A"));
        tree.Children[0].AddChild(new("x"));
        var other = new TreeNode<string>("root");
        other.AddChild(new("A"));
        other.Children[0].AddChild(new("y"));
        other.AddChild(new("B"));
        var heard = new List<string>();
        tree.Merge(other, _ => true, (parent, child) => heard.Add(parent + child));
        Assert.Equal(["Ay", "rootB"], heard);
        Assert.Equal(2, tree.Children[0].Children.Count);
    }

    [Fact]
    public void Enumerations_keep_the_names_that_data_uses()
    {
        Assert.Equal(36, (int)Enum.Parse<Enum_Unit.AttributeType>("MakeShielddown"));
        Assert.Equal((67, 65), ((int)Enum_Unit.AttributeType.GetHitDmgRecord, (int)Enum_Buff.DamageSource.GetHitDmgRecord));
        Assert.Equal((true, false, false), (Enum_Buff.CheckIsInSnapshot("GetHitDmgRecord"), Enum_Buff.CheckIsInSnapshot("TargetAtk"), Enum_Buff.CheckIsInSnapshot("atk")));
        Assert.Equal(110, Enum.GetValues<Enum_Buff.DamageSource>().Length);
        Assert.Equal(71, Enum.GetValues<Enum_Unit.AttributeType>().Length);
    }

    [Fact]
    public void Fingerprints_read_the_ends_of_a_file()
    {
        Assert.Equal((1u, 1u, 3u), (HashTool.CreateTarnCRC([]), HashTool.CreateTarnCRC([1]), HashTool.CreateTarnCRC([2])));
        Assert.Equal(0x12345679u, HashTool.CreateTarnCRC([0x78, 0x56, 0x34, 0x12]));
        var long1 = new byte[300];
        var long2 = (byte[])long1.Clone();
        long2[150] = 7;
        Assert.Equal(HashTool.CreateTarnCRC(long1), HashTool.CreateTarnCRC(long2));
        long2[250] = 7;
        Assert.NotEqual(HashTool.CreateTarnCRC(long1), HashTool.CreateTarnCRC(long2));
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", HashTool.CreateMD5("abc"));
    }
}
