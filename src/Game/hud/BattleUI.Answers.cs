// Cards that would put an end to what a foe is doing glow.
public partial class BattleUI
{
    /// <summary>The foes with such a buff, and the tag of the cards that end it.</summary>
    private readonly List<(Unit Foe, int Tag)> _threats = [];

    private void ShowAnswers(TeamData team)
    {
        _threats.Clear();
        if (!_isCardLocked && team.sysUnit is { } player)
            foreach (var side in Units.GetUnitListByHitMask(player.hitMask))
                foreach (var foe in side)
                    foreach (var buff in foe.buffSystem.Walk(isLiveOnly: true))
                        if (buff.ca.answerTagId.id is > 0 and var tag)
                            _threats.Add((foe, tag));
        for (var node = _handCards.first; node is not null; node = node.next)
            node.item!.SetAnswer(IsAnswer(node.item));
        _leaderCard.SetAnswer(team.cardSystem.isLeaderCardEnable && IsAnswer(_leaderCard));
    }

    private bool IsAnswer(CardWithCost view)
    {
        if (_threats.Count == 0 || view.cardProperty?.card is not { owner.isAlive: true } card || IsBanCardView(view))
            return false;
        foreach (var (foe, tag) in _threats)
            if (Ends(card, foe, tag))
                return true;
        return false;
    }

    // A card that aims at foes must also reach this one.
    private static bool Ends(Card card, Unit foe, int tag) => CompareTool.CardTagCompare(card.TagList, tag)
        && (card.ca.targetColor != "AttackTest" || card.CanHit(foe));
}
