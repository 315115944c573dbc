/// <summary>One battle on a chapter's map.</summary>
public class ChapterStageFVO
{
    public int index;
    public FactoryOrder levelId = new();
    public string indexDes = "";
    public string chapterIndexDes = "";
    public bool isSpecialLevel;
}
