/// <summary>Answers heals.</summary>
public class BuffSelfTriggerBeenHealed(BuffSelfTriggerBeenHealedCA ca) : BuffSelfTriggerBase(ca, "GetHealed")
{
    /// <summary>
    /// Hides the inherited ca to give typed access to ignoreRecover.
    /// </summary>
    public new BuffSelfTriggerBeenHealedCA ca = ca;
}
