/// <summary>The mines that may appear around a place.</summary>
public class MineGroupCA : CABase
{
    public List<MineArryFVO> mines = [];
    public int range;
}
