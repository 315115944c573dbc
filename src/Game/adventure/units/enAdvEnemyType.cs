/// <summary>What sort of foe it is; a boss has the large bar.</summary>
public enum enAdvEnemyType { NPC, NormalEnemy, EliteEnemy, Boss, Animal }
