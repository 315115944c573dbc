namespace Fights;

/// <summary>A player without a plan: every so often, the first card that can be paid for goes into the middle of the fight.</summary>
internal static class PlainHand
{
    private const int StepsInSecond = 60;

    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    /// <param name="secondsForCard">How long the player takes for each card; 0 plays none.</param>
    public static void Act(int frame, int secondsForCard = 1)
    {
        Hand.Choose(static _ => 0);
        Battle.Pause(false);
        if (secondsForCard == 0 || frame % (secondsForCard * StepsInSecond) != 0 || Battle.currentState != BattleControlManager.State.Fight)
            return;
        var cards = Battle.currentPlayerTeamData!.cardSystem;
        var held = Enumerable.Range(0, cards.hand.count).Select(cards.GetCardPropertyByHandIndex);
        if (cards.isLeaderCardEnable)
            held = held.Prepend(cards.leaderCard);
        if (held.FirstOrDefault(Hand.CanPlay) is { } card)
            Hand.Play(card, 0);
    }
}
