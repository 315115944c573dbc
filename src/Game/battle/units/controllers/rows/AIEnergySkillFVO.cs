/// <summary>A skill that needs full energy.</summary>
public class AIEnergySkillFVO
{
    public FactoryOrder actionId = new();
    public bool isClearEnergy;
    public long rangeSN;
}
