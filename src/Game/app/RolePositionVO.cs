/// <summary>Where one of a team's roles stands.</summary>
public struct RolePositionVO(long disSN, long zSN)
{
    public long disSN = disSN;
    public long zSN = zSN;
}
