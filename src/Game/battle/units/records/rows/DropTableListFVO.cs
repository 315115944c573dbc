/// <summary>A list of what can be found.</summary>
public class DropTableListFVO
{
    [Reference<ListFactory>("掉落组id")] public FactoryOrder listId = new();
}
