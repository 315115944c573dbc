/// <summary>Registered for: sound.</summary>
public class SoundManager : ManagerBase;
