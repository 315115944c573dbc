/// <summary>The record of other forms.</summary>
public class BuffPolymorphCA : BuffSustainCA
{
    public List<BuffPolymorphFVO> list = [];
}
