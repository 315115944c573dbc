/// <summary>The record of a card.</summary>
public class CardCA : CABase
{
    public string name = "";
    public string cardType = "";
    public FactoryOrder actionId = new();
    public string color = "";
    public long cost_SN;
    public string atkAreaType = "";
    public string targetColor = "";
    public bool isNoCD;
    public int createTweenDelay;
    public FactoryOrder appearEffectId = new();
    public FactoryOrder disappearEffectId = new();
    public FactoryOrder createEffectId = new();
}
