namespace Simple.BehaviorTree;

/// <summary>A queue at a counter: its characters and their places.</summary>
public readonly struct Line
{
    public Line(HomeFurniture counter, enBehaviourType kind)
    {
        Places = [.. counter.GetQueueLineTileVoArry(kind == enBehaviourType.takeOrder).TakeWhile(place => place is not null && counter.IsOpen(place))!];
        People = kind switch
        {
            enBehaviourType.takeOrder => counter.takeOrderQueue,
            enBehaviourType.takePhoto => counter.takePhotoQueue,
            _ => counter.orderQueue,
        };
        // Without room for a second line, what was ordered is handed out in the first.
        if (kind == enBehaviourType.takeOrder && Places.Length == 0)
            this = new(counter, enBehaviourType.order);
    }

    /// <summary>As many as there is room for.</summary>
    public TileVO[] Places { get; }

    public Queue<HomeCharacter> People { get; }

    /// <summary>Adds a character at the end, or first if it alone stands at the counter already, and returns its place.</summary>
    public TileVO Join(HomeCharacter character)
    {
        var first = Places[0];
        if (character.curTile == first && People.All(other => other.curTile != first))
        {
            Arrange([character, .. People]);
            return first;
        }
        People.Enqueue(character);
        return Places[People.Count - 1];
    }

    /// <summary>Swaps two characters, so that one who has arrived passes one who hasn't.</summary>
    public void Swap(int first, int second)
    {
        var order = People.ToArray();
        (order[first], order[second]) = (order[second], order[first]);
        Arrange(order);
    }

    /// <summary>Removes a character from the queue, and with it all that are gone from the train.</summary>
    public void Leave(HomeCharacter? character)
    {
        var people = People;
        foreach (var member in people)
            if (member == character || member.isRecycled)
            {
                Arrange([.. people.Where(other => other != character && !other.isRecycled)]);
                return;
            }
    }

    private void Arrange(HomeCharacter[] order)
    {
        People.Clear();
        foreach (var member in order)
            People.Enqueue(member);
    }
}
