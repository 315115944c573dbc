/// <summary>The record of a buff that takes another one from a card.</summary>
public class CardViewBuffDispelBuffByIdCA : BuffBaseCA
{
    public FactoryOrder buff = new();
    public int dispelTime;
    public bool isTriggerDispelEffect;
}
