/// <summary>Holds the effect that stops the battle for a moment.</summary>
public class EffectManager : ManagerBase;
