namespace Adv;

/// <summary>What a <see cref="Block"/> looks like.</summary>
public enum BlockShape { Box, Patch }
