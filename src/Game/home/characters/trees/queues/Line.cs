namespace Simple.BehaviorTree;

/// <summary>A queue at a counter: its characters and their places.</summary>
public readonly struct Line(HomeFurniture counter, enBehaviourType kind)
{
    public TileVO?[] Places { get; } = counter.GetQueueLineTileVoArry(kind == enBehaviourType.takeOrder);

    public Queue<HomeCharacter> People => kind switch
    {
        enBehaviourType.takeOrder => counter.takeOrderQueue,
        enBehaviourType.takePhoto => counter.takePhotoQueue,
        _ => counter.orderQueue,
    };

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
