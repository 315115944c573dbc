/// <summary>A battle for materials.</summary>
public class ResourceLevelCA : LevelCA;
