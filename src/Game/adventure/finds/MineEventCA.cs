/// <summary>A mine, and how often one can dig in it.</summary>
public class MineEventCA : AdvEventCA
{
    public int mineNum;
}
