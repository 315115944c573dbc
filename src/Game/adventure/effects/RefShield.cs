/// <summary>Reflects bullets until it has absorbed too much damage.</summary>
public class RefShield : Component
{
    public float Hp;

    public void Cast(float damage)
    {
        Hp -= damage;
        if (Hp <= 0)
            Owner.SetActive(false);
    }
}
