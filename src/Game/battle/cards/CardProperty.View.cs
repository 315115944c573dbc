// The parts for the player's screen.
public partial class CardProperty
{
    /// <summary>Whether a screen shows the card: only those of the player's side.</summary>
    internal bool IsSeen => Battle.Screen is not null && GetTeamNO() == Partner.Manager<ReplayManager>().playerTeamNO;

    internal void Show(BattleOperationFactory.CardViewAction action, int effectId, BuffBase? buff = null) =>
        Battle.AddCardViewOperation(GetTeamNO(), action, this, -1, cardUniqueId, 0, effectId, buff);
}
