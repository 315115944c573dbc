/// <summary>The records of chapters.</summary>
public class ChapterFactory : FactoryBase;
