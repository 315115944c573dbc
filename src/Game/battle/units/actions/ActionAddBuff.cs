/// <summary>A buff that comes with an action, and its level.</summary>
public record struct ActionAddBuff(int buffId, int level);
