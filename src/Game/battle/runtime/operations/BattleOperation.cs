/// <summary>Something that a side of a battle does in its next frame.</summary>
public class BattleOperation(BattleOperationCA ca) : Product(ca)
{
    public int battleFrame;

    /// <summary>The card's place in the hand; 99 is the leader's card, -1 none.</summary>
    public int cardIndex;

    /// <summary>The card in the hand, wherever it is by now; -1 if only its place is known.</summary>
    public int handCardUniqueId;

    public long cardTargetXSN;

    /// <summary>The whole hand is discarded.</summary>
    public bool isRefreshCard;

    /// <summary>The place in the deck of a card that was chosen; -1 is none.</summary>
    public int getTeamCardIndex;

    public int teamNO;

    public override void InitParams()
    {
        base.InitParams();
        battleFrame = cardIndex = handCardUniqueId = getTeamCardIndex = teamNO = -1;
        cardTargetXSN = 0;
        isRefreshCard = false;
    }
}

/// <summary>The record that all operations share; it has no properties.</summary>
public class BattleOperationCA : CABase;
