/// <summary>One chapter of the school.</summary>
public class CollegeChapterCA : ChapterCA;
