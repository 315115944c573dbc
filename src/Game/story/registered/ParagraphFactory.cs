/// <summary>The records of the paragraphs of stories.</summary>
public class ParagraphFactory : FactoryBase;
