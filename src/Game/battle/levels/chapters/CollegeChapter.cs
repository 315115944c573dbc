/// <summary>A chapter of the school as the world map opens it.</summary>
public class CollegeChapter : Chapter
{
    public new CollegeChapterCA ca = null!;

    public CollegeChapter(CollegeChapterCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (CollegeChapterCA)base.ca;
    }
}

/// <summary>One chapter of the school.</summary>
public class CollegeChapterCA : ChapterCA;
