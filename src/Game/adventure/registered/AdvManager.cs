/// <summary>The arena: its player, foes and finds.</summary>
public class AdvManager : ManagerBase;
