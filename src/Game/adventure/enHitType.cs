/// <summary>The source of a hit: a melee attack, a ranged one, or a buff.</summary>
public enum enHitType { meetle, remote, buff }
