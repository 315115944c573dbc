/// <summary>Keeps one buff away from its holder.</summary>
public class BuffImmuneById(BuffImmuneByIdCA ca) : BuffSustain(ca, "ImmuneBuff")
{
    public new BuffImmuneByIdCA ca = ca;

    public bool Compare(BuffBase buff) => buff.ca.id == ca.buff.id;
}
