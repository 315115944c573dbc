/// <summary>One chapter: its map, its battles and the ways between them.</summary>
public class ChapterCA : CABase
{
    public string resUrl = "";
    public List<ChapterPathFVO> pathList = [];
    public List<ChapterStageFVO> stageInfoList = [];
    public string mainPath = "";
    public string backgroundPath = "";
    public bool saveProgress;
    public int top;
    public int bottom;
    public int left;
    public int right;
}
