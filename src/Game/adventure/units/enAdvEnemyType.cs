/// <summary>The types of foes; only a boss has the large health bar.</summary>
public enum enAdvEnemyType { NPC, NormalEnemy, EliteEnemy, Boss, Animal }
