/// <summary>The records of: paragraph.</summary>
public class ParagraphFactory : FactoryBase;
