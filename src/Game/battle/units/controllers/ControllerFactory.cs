/// <summary>The records of what moves and aims for a unit.</summary>
public class ControllerFactory : FactoryBase;
