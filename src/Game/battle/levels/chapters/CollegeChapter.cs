/// <summary>A chapter of the school as the world map opens it.</summary>
public class CollegeChapter(CollegeChapterCA ca) : Chapter(ca)
{
    public new CollegeChapterCA ca => (CollegeChapterCA)base.ca;
}

/// <summary>One chapter of the school.</summary>
public class CollegeChapterCA : ChapterCA;
