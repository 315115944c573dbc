/// <summary>The record of an answer to certain hits.</summary>
public class BuffImmuneDamageAddBuffByIdCA : BuffImmuneDamageCA
{
    public FactoryOrder specificBuff = new();
}
