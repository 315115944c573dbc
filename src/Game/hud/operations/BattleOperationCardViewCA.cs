/// <summary>The record of all moves of cards; it says nothing.</summary>
public class BattleOperationCardViewCA : CABase;
