/// <summary>Registered for: train effect.</summary>
public class TrainEffectManager : ManagerBase;
