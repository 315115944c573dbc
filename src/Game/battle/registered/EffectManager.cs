/// <summary>Registered for: effect.</summary>
public class EffectManager : ManagerBase;
