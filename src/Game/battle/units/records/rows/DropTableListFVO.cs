/// <summary>A list of what can be found.</summary>
public class DropTableListFVO
{
    public FactoryOrder listId = new();
}
