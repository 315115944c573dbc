/// <summary>What the player is about.</summary>
public enum enModeType { attack, creature, fish, mine }
