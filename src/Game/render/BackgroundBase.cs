/// <summary>The place where a battle happens. So far it shows nothing.</summary>
public class BackgroundBase(BackgroundBaseCA ca) : Product(ca)
{
    public new BackgroundBaseCA ca = ca;

    public bool isLoaded => true;

    /// <summary>Fades what stands in front of the fight.</summary>
    public virtual void FrontFade(float endValue) { }
}
