using System.Xml;

/// <summary>The records of chapters: the maps of the story's battles.</summary>
public class ChapterFactory : FactoryBase
{
    // Lua adds a kind of its own with the same bounds; the school's chapters have none.
    private static readonly string[] Bounded = ["基础章节", "资源章节"];

    public override void Init()
    {
        base.Init();
        nameCN = "章节";
    }

    public override void RegMods()
    {
        RegMod("基础章节", typeof(Chapter), typeof(ChapterCA));
        RegMod("支线章节", typeof(CollegeChapter), typeof(CollegeChapterCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        var bounded = new ModSchema(this, string.Join(',', Bounded.Where(kind => GetMod(kind) is not null)));
        schema.Line("--------资源路径--------");
        bounded.Word("resUrl", "章节地址");
        schema.Line("--------------------");
        schema.Flag("saveProgress", "保存进度", "False");
        schema.List<ChapterPathFVO>("pathList", "路径列表", summary: PathDetail);
        schema.Whole("start", "路径起点序号", "0");
        schema.Whole("finish", "路径终点序号", "0");
        schema.Word("path", "路径").SetIsDarken(true);
        schema.End();
        schema.List<LevelChainFVO>("levelChainList", "高难关卡Id列表", "levelChainId");
        schema.Reference("levelChainId", "关卡1", "LevelChainFactory");
        schema.End();
        schema.Path("mainPath", "章节示意图");
        schema.Path("backgroundPath", "章节背景图");
        schema.Line("下面不要修改！！！");
        schema.List<ChapterStageFVO>("stageInfoList", "关卡信息", "index#levelId");
        schema.Whole("index", "关卡序号", "0");
        schema.Reference("levelId", "关卡id", "LevelFactory");
        schema.Translated("indexDes", "关卡序号描述");
        schema.Translated("chapterIndexDes", "章节序号描述");
        schema.Flag("isSpecialLevel", "特殊关卡", "False");
        schema.End();
        schema.List<SubLevelFVO>("subLevelList", "支线显示管理", "mainLevelId#nodeName");
        schema.Reference("mainLevelId", "前置关卡|通过该关卡才显示当前支线", "LevelFactory");
        schema.Word("nodeName", "起始铁轨名");
        schema.End();
        schema.Line("地图边界");
        bounded.Whole("top", "顶", "2000");
        bounded.Whole("bottom", "底", "0");
        bounded.Whole("left", "左", "-2000");
        bounded.Whole("right", "右", "2000");
    }

    private static string PathDetail(XmlElement row) => row["start"]?.InnerText + (row["finish"] is { } finish ? "->" + finish.InnerText : "");
}
