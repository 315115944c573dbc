/// <summary>The record of zones that last longer.</summary>
public class BuffEnvAddDurationCA : BuffBaseCA
{
    public int frameAdd;
    public long radiusSN;
    public List<BuffEnvAddDurationFVO> envList = [];
}
