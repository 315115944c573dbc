/// <summary>The records of: controller.</summary>
public class ControllerFactory : FactoryBase;
