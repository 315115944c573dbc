/// <summary>Somebody whom the player may be.</summary>
public class AdvPlayerCA : AdvCharacterCA
{
    public string name = "";
    public string des = "";
}
