/// <summary>The tag that stands for one side or job.</summary>
public class EnumConfigFVO
{
    public FactoryOrder tagId = new();
}
