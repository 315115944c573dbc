/// <summary>The record of a buff that waits until a card was played.</summary>
public class BuffTriggerUseCardCA : BuffTriggerCardBaseCA
{
    /// <summary>Only leaders' cards count.</summary>
    public bool isLeaderCard;

    /// <summary>What the card's action notes down stays unknown.</summary>
    public bool isNotUseCardActionData;
}
