/// <summary>Registered for: adv.</summary>
public class AdvManager : ManagerBase;
