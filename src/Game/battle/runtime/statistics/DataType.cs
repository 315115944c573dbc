/// <summary>What is counted for each of a crew.</summary>
public enum DataType
{
    Damage, GetHit, Heal, GetHeal, Dieacts, EnergyCost,
}
