/// <summary>Whoever uses things finds it here.</summary>
public class ItemManager : Component
{
    public static ItemManager? Inst;

    public void UseItem() { }

    protected override void OnCreated() => Inst = this;
}
