/// <summary>Sends bullets back until it has taken too much.</summary>
public class RefShield : Component
{
    public float Hp;

    public void Cast(float val)
    {
        Hp -= val;
        if (Hp <= 0)
            Owner.SetActive(false);
    }
}
