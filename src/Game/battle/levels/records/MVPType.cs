/// <summary>How the most valuable one of a battle is found.</summary>
public enum MVPType
{
    TotalDamage = 1,
    CoreCount = 2,
}
