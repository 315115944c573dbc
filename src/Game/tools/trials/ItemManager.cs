/// <summary>Takes calls to use an item; does nothing.</summary>
public class ItemManager : Component
{
    public static ItemManager? Inst;

    public void UseItem() { }

    protected override void OnCreated() => Inst = this;
}
