using KX.Basic;

namespace Game.Tests.basic;

public class MapTests
{
    [Fact]
    public void Keys_stay_in_the_order_in_which_they_came()
    {
        var map = new Map<string, int>(true) { { "c", 1 }, { "a", 2 }, { "b", 3 } };
        map.Remove("a");
        map["a"] = 4;
        map["c"] = 5;
        Assert.Equal(["c", "b", "a"], map.KeySeq);
        var seen = new List<string>();
        map.ForEachPairs((key, value) => seen.Add(key + value));
        Assert.Equal(["c5", "b3", "a4"], seen);
        Assert.Equal("[[\"Map\"], {\"c\" : \"5\"}, {\"b\" : \"3\"}, {\"a\" : \"4\"}]", map.ToString());
        map.Clear();
        Assert.Empty(map.KeySeq);
    }

    [Fact]
    public void Every_change_is_told_in_order()
    {
        var told = new List<string>();
        var map = new Map<string, int>();
        map.OnChange += key => told.Add("change " + key);
        map.OnAdd += (key, value) => told.Add($"add {key}{value}");
        map.OnSet += (key, value) => told.Add($"set {key}{value}");
        map.OnDel += key => told.Add("del " + key);
        map.OnClear += () => told.Add("clear");

        map["a"] = 1;
        map["a"] = 2;
        Assert.Equal(["change a", "add a1", "change a", "set a2"], Take());
        Assert.False(map.Remove("x"));
        Assert.False(map.SafeRemove("x"));
        Assert.Equal(["change x", "del x"], Take());
        map.AppendValue("a", 5, (current, added) => current + added);
        Assert.Equal(["change a", "set a7", "change a"], Take());
        Assert.Throws<ArgumentException>(() => map.Add("a", 1));
        Assert.Equal(7, map.EnsureDefault("a", 1));
        Assert.Empty(Take());
        map.RemoveAll((_, value) => value == 7).Clear();
        Assert.Equal(["change a", "del a", "clear"], Take());

        List<string> Take()
        {
            var taken = told.ToList();
            told.Clear();
            return taken;
        }
    }

    [Fact]
    public void Values_are_joined_to_a_first_one()
    {
        var map = new Map<string, int>();
        map.AppendValue("a", "12", 100, (current, text) => current + text.Length);
        map.AppendValue("a", "3", 100, (current, text) => current + text.Length);
        Assert.Equal(103, map["a"]);
        Assert.False(map.Exists(null));
        Assert.True(new Map<string, int>().HasEvery((_, _) => false));
        Assert.Throws<KeyNotFoundException>(() => map["b"]);
    }
}
