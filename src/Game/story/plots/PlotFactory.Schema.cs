public partial class PlotFactory
{
    public override void RegProperties()
    {
        RegIdentity();
        For(_baseProperty).Flag("isWaitFinish", "等结束往下执行", "True");
        For("声音").Flag("isWaitFinish", "等结束往下执行", "False");
        RegTexts();
        RegChoices();
        RegFields();
        foreach (var property in ModNames.SelectMany(mod => GetMod(mod)!.propertyList).Where(static property => property.name is "aniName" or "prepareAniName"))
            property.enumOption = EnumCallBack;
    }

    private ModSchema For(string mods) => new(this, mods);

    private void RegTexts()
    {
        var text = For("文本剧情");
        text.Choice<Enum_Plot.TextType>("textType", "文本类型");
        text.List<PlotTextFVO>("contextList", "文本列表", "speakerName#content", _ => "无具体描述");
        text.Translated("speakerName", "说话人名字");
        text.TranslatedText("content", "文本");
        text.Whole("faceID", "表情ID", "-1");
        text.End();
    }

    private void RegChoices()
    {
        var tree = For("剧情树");
        tree.List<PlotTreeFVO>("plotIdList", "剧情链", "plotID", row => row.InnerText);
        tree.Reference("plotID", "剧情", "PlotFactory");
        tree.End();
    }
}
