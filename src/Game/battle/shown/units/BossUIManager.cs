/// <summary>Marks the boss's part of a screen; does nothing.</summary>
public class BossUIManager : Component;
