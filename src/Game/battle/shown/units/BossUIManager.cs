/// <summary>Marks the boss's part of a screen. It has nothing to do.</summary>
public class BossUIManager : Component;
