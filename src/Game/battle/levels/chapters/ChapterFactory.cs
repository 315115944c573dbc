using System.Xml;

/// <summary>The records of chapters: the maps of the story's battles.</summary>
public class ChapterFactory : FactoryBase
{
    internal const string Basic = "基础章节";

    public override void Init()
    {
        base.Init();
        nameCN = "章节";
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(Chapter), typeof(ChapterCA));
        RegMod("支线章节", typeof(CollegeChapter), typeof(CollegeChapterCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // Scripts may add a kind, which gets all properties of the basic one.
        if (GetMod("资源章节") is not { } added)
            return;
        added.propertyList = [];
        foreach (var property in GetMod(Basic)!.propertyList)
            added.Add(property);
    }

    public static string PathDetail(XmlElement row) => row["start"]?.InnerText + (row["finish"] is { } finish ? "->" + finish.InnerText : "");
}
