/// <summary>The records of: signin.</summary>
public class SigninFactory : FactoryBase;
