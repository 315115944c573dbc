/// <summary>The position of one role in a team.</summary>
public struct RolePositionVO(long disSN, long zSN)
{
    public long disSN = disSN;
    public long zSN = zSN;
}
