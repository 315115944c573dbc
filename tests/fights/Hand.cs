using System.Diagnostics.CodeAnalysis;

namespace Fights;

/// <summary>What every player does in a fight without a view.</summary>
internal static class Hand
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    public static bool CanPlay([NotNullWhen(true)] CardProperty? held) =>
        held is { card: { } card } && held.IsEnoughCost() && card.IsReady() && card.IsCanBeUsed();

    /// <summary>
    /// Plays a card at a distance from the middle of the fight, or from its owner if it works around the owner. One for a single unit goes to the nearest, as on the screen.
    /// </summary>
    public static void Play(CardProperty held, long asideSN)
    {
        var card = held.card!;
        var placeSN = (card.IsAroundOwner ? 0 : Partner.Manager<LevelManager>().GetFightAreaCenterX_SN()) + asideSN;
        if (card.ca.atkAreaType == "Single" && card.GetTargetPositionSN(SafeMath.SafeNumberToFloat(placeSN), 0, out _, out _, out _) is [var nearest])
            placeSN = nearest.x_SN;
        Battle.currentPlayerTeamData!.AddOperation(held.handIndexLogical, placeSN, false, -1);
    }

    /// <summary>Takes one of the cards that are offered, if any are.</summary>
    /// <param name="pick">Chooses an index, given the number of cards.</param>
    public static void Choose(Func<int, int> pick)
    {
        var (isFound, isOfDeck) = (Battle.isOpenCardFoundPanel, Battle.isOpenCardChoosePanel);
        // The next choice may follow at once.
        Battle.isOpenCardFoundPanel = Battle.isOpenCardChoosePanel = false;
        if (isFound)
            Battle.ChooseFoundCard(pick(Battle.foundCardPanelCardNum));
        if (isOfDeck)
            Battle.currentPlayerTeamData!.AddOperation(-1, 0, false, pick(3));
    }
}
