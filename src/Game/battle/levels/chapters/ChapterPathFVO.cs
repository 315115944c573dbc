/// <summary>A way between two battles on a chapter's map.</summary>
public class ChapterPathFVO
{
    public int start;
    public int finish;
    public string path = "";
}
