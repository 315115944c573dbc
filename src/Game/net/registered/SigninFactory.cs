/// <summary>The records of gifts for each day.</summary>
public class SigninFactory : FactoryBase;
