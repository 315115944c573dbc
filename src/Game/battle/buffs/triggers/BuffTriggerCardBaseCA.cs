/// <summary>The record of a buff that waits until something happens to a card.</summary>
public class BuffTriggerCardBaseCA : BuffTriggerBaseCA
{
    /// <summary>Cards of the dead don't count.</summary>
    public bool isIgnoreDeadCard;
}
