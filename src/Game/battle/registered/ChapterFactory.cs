/// <summary>The records of: chapter.</summary>
public class ChapterFactory : FactoryBase;
