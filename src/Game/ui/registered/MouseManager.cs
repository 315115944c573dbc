/// <summary>Registered for: mouse.</summary>
public class MouseManager : ManagerBase;
