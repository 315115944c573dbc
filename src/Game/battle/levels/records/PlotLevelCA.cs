/// <summary>A step of the story without a fight.</summary>
public class PlotLevelCA : LevelCA;
