namespace Game.Tests.battle;

public sealed class CompareToolTests
{
    [Theory]
    [InlineData("1 2", "", "And", false, true)]
    [InlineData("", "1", "Wrong", false, false)]
    [InlineData("1", "1 2", "And", false, false)]
    [InlineData("1 2 3", "1 2", "And", false, true)]
    [InlineData("1", "1 2", "And", true, false)]
    [InlineData("3", "1 2", "And", true, true)]
    [InlineData("2", "1 2", "Or", false, true)]
    [InlineData("1", "1", "Or", true, false)]
    [InlineData("2", "1", "Wrong", false, true)]
    [InlineData("2", "1", "Wrong", true, true)]
    [InlineData("1 2", "2", "Wrong", true, false)]
    [InlineData("2", "2", "anything", false, true)]
    public void Tags_of_cards_fit_as_asked(string own, string wanted, string type, bool isReverse, bool isFitting) =>
        Assert.Equal(isFitting, CompareTool.CardTagCompare(Tags<CardTagFVO>(own), Tags<CardTagFVO>(wanted), type, isReverse));

    [Theory]
    [InlineData("1", "", "And", true)]
    [InlineData(null, "1", "Wrong", true)]
    [InlineData(null, "1", "Or", false)]
    [InlineData("1 2", "2 3", "Or", true)]
    [InlineData("1 2", "2 3", "And", false)]
    [InlineData("1 2 3", "2 3", "And", true)]
    [InlineData("1", "2 3", "Wrong", true)]
    [InlineData("1", "1", "anything", false)]
    public void Tags_of_units_fit_as_asked(string? own, string wanted, string type, bool isFitting) =>
        Assert.Equal(isFitting, CompareTool.CheckUnitTag(Tags<UnitTagFVO>(wanted), own is null ? null : Tags<UnitTagFVO>(own), type));

    [Theory]
    [InlineData(2, 2, "1 2")]
    [InlineData(-1, 2, "3 4")]
    [InlineData(-5, 1, "0")]
    [InlineData(1, 9, "0 1 2 3 4")]
    [InlineData(0, 2, "")]
    [InlineData(3, 0, "")]
    [InlineData(3, -1, "")]
    public void Places_of_the_hand_count_from_either_end(int start, int count, string places) =>
        Assert.Equal(places, string.Join(' ', Enumerable.Range(0, 5).Where(index => CompareTool.CardHandIndexCompare(index, 5, start, count))));

    private static List<T> Tags<T>(string ids) where T : new() => [.. ids.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(id => Tag<T>(int.Parse(id)))];

    private static T Tag<T>(int id) where T : new()
    {
        var tag = new T();
        var order = new FactoryOrder { id = id };
        if (tag is CardTagFVO card)
            card.tagId = order;
        else if (tag is UnitTagFVO unit)
            unit.tagId = order;
        return tag;
    }
}
