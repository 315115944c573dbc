/// <summary>How a foe's volley spreads.</summary>
public enum enShootType { Fan, Random, Clockwise, UnClockwise, Parallel }
