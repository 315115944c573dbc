/// <summary>A talent of a character. Battles read its record.</summary>
public class Talent(TalentCA ca) : Product(ca)
{
    public new TalentCA ca = ca;
}
