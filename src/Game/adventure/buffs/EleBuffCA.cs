/// <summary>Lightning that strikes when it is called.</summary>
public class EleBuffCA : AdvBuffCA
{
    public int damage;
}
