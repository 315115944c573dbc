/// <summary>One chapter of a story.</summary>
public class ChapterConfigFVO
{
    public FactoryOrder chapterId = new();
}
