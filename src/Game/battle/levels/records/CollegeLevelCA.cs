/// <summary>A battle of the school.</summary>
public class CollegeLevelCA : LevelCA;
