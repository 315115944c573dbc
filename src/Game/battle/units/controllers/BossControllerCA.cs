/// <summary>The record of a boss's controller.</summary>
public class BossControllerCA : AIControllerCA;
