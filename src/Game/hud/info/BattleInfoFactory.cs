/// <summary>The records of what floats over a battle: numbers, words and the names of buffs.</summary>
public class BattleInfoFactory : FactoryBase
{
    private const string Word = "文字信息";
    private const string Number = "伤害数字";
    private const string Combo = "连击数字";
    private const string Tag = "效果标签";

    public override void Init()
    {
        base.Init();
        nameCN = "战斗信息";
        _memoryPoolCapacityEach = 50;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Word, typeof(BattleInfoText), typeof(BattleInfoTextCA));
        RegMod(Number, typeof(BattleInfoNumber), typeof(BattleInfoNumberCA));
        RegMod(Combo, typeof(BattleInfoComboNumber), typeof(BattleInfoComboNumberCA));
        RegMod(Tag, typeof(BattleTag), typeof(BattleTagCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegMotion(new ModSchema(this, $"{Word},{Number},{Combo}"));
        new ModSchema(this, Word).Reference("textId", "文字", nameof(BattleTextFactory));
        RegDigits(new ModSchema(this, $"{Number},{Combo}"));
        var combo = new ModSchema(this, Combo);
        combo.Number("moveUpDuration", "上移时长", "0.1");
        combo.Number("moveDownDuration", "下移时长", "0.05");
        combo.Number("scaleTimes", "缩放倍数", "1.2");
        combo.Number("scaleOnceDuration", "缩放时间", "0.3");
        var tag = new ModSchema(this, Tag);
        tag.Word("resStr", "资源路径", @"UI\Battle\BuffTag\BattleTag");
        tag.Whole("fadeInFrame", "淡入帧数", "20");
        tag.Whole("keepFrame", "停留帧数", "40");
        tag.Whole("fadeOutFrame", "淡出帧数", "20");
        tag.Number("fadeInDistance", "淡入位移", "0.55");
        tag.Number("fadeOutDistance", "淡出位移", "0.28");
    }

    private static void RegMotion(ModSchema schema)
    {
        schema.Number("duration", "持续时间", "1");
        schema.Number("scaleStartTime", "缩放开始时间", "-1");
        schema.Number("scaleDuration", "缩放持续时间", "0");
        schema.Number("scaleStart", "初始缩放比例", "0");
        schema.Number("scale", "最终缩放比例", "1");
        schema.Number("moveStartTime", "开始上移时间", "-1");
        schema.Number("moveDuration", "上移持续时间", "0");
        schema.Number("moveDistanceY", "上移总距离", "0");
        schema.Number("offsetXMin", "X轴偏移左", "0");
        schema.Number("offsetXMax", "X轴偏移右", "0");
        schema.Number("offsetYMin", "Y轴偏移下", "0");
        schema.Number("offsetYMax", "Y轴偏移上", "0");
    }

    private static void RegDigits(ModSchema schema)
    {
        schema.Reference("tagId", "标签", nameof(BattleTextFactory));
        for (var num = 0; num < 10; num++)
            schema.Reference($"num{num}Id", $"数字{num}", nameof(BattleTextFactory));
        schema.Whole("interval", "数字间隔", "0");
        schema.Path("prefab", "预制件路径");
    }
}
