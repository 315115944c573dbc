// What the player's screen shows of the card.
public partial class CardProperty
{
    /// <summary>Whether the card belongs to the player's side.</summary>
    internal bool IsSeen => GetTeamNO() == Partner.Manager<ReplayManager>().playerTeamNO;

    internal void Show(BattleOperationFactory.CardViewAction action, int effectId, BuffBase? buff = null) =>
        _battleControlManager.AddCardViewOperation(GetTeamNO(), action, this, -1, cardUniqueId, 0, effectId, buff);
}
