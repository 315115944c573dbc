/// <summary>The record of all operations; it says nothing.</summary>
public class BattleOperationCA : CABase;
