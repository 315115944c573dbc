/// <summary>The music of one panel.</summary>
public class UIBgmFVO
{
    public string PrefabUrl = "";
    public FactoryOrder soundId = new();
}
