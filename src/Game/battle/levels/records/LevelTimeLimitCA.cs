/// <summary>A battle that is won by lasting long enough.</summary>
public class LevelTimeLimitCA : LevelCA;
