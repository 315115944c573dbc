/// <summary>A level that an awakening needs.</summary>
public class AwakeRoleLevelFVO
{
    public int level;
}
