/// <summary>The record of cards that become others.</summary>
public class BuffExchangeCardCA : CardExchangeCA
{
    public FactoryOrder destinationCardID = new();

    /// <summary>Looks at the skill from which a card was made.</summary>
    public bool isFindOriginalCard;

    /// <summary>The card stays what it becomes.</summary>
    public bool isChangeOrigin;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(destinationCardID);
    }
}
