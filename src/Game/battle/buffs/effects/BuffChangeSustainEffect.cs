/// <summary>Gives another buff of its holder another look.</summary>
public class BuffChangeSustainEffect(BuffChangeSustainEffectCA ca) : BuffSustain(ca, "ChangeSustainEffect")
{
    public new BuffChangeSustainEffectCA ca = ca;
}
