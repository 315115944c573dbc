/// <summary>The record of attributes that follow another buff's level.</summary>
public class BuffEffectAmendmentCA : BuffSustainCA
{
    public FactoryOrder targetBuffId = new();
}
