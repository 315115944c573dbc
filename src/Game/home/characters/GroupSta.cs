namespace tarn.home;

/// <summary>What a group does.</summary>
public enum GroupSta
{
    idle = 0,
    working = 1,
    moving = 2,
}
