/// <summary>What the player is doing.</summary>
public enum enModeType { attack, creature, fish, mine }
