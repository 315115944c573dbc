/// <summary>The records of tags: of cards, units, skills, sides and trades.</summary>
public class TagFactory : FactoryBase
{
    private const string Plain = "标签";
    private const string Attribute = "技能属性";

    public override void Init()
    {
        base.Init();
        nameCN = "标签";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Plain, typeof(Tag), typeof(TagCA));
        RegMod(Attribute, typeof(Tag), typeof(TagCA));
        RegMod("阵营", typeof(TagSide), typeof(TagSideCA));
        RegMod("职业", typeof(TagJob), typeof(TagJobCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, "").Picture("icon", "ICON", "96|96");
        var named = new ModSchema(this, $"{Plain},{Attribute}");
        named.Translated("tagName", "标签名");
        named.Whole("tagID", "枚举ID", "0");
        named.Line("卡牌描述展示", "lineForCardDetail");
        named.Word("temptagNameRichText", "标签名|只用于富文本替换");
        named.Translated("tagNameRichText", "不用填|替换富文本");
        named.TranslatedText("detail", "标签描述");
        new ModSchema(this, Plain).Flag("isShowDetail", "展示标签描述", "False");
        new ModSchema(this, "阵营").Translated("sideName", "阵营名");
        new ModSchema(this, "职业").Translated("jobName", "职业名");
    }
}
