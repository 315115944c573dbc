/// <summary>An additional buff of an action, and its level.</summary>
public record struct ActionAddBuff(int buffId, int level);
