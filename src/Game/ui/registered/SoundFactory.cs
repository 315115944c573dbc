/// <summary>The records of: sound.</summary>
public class SoundFactory : FactoryBase;
