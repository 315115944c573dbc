/// <summary>A chapter of the school, which the world map opens.</summary>
public class CollegeChapter(CollegeChapterCA ca) : Chapter(ca)
{
    public new CollegeChapterCA ca => (CollegeChapterCA)base.ca;
}

/// <summary>The record of a chapter of the school.</summary>
public class CollegeChapterCA : ChapterCA;
