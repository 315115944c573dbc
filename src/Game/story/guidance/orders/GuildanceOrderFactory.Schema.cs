public partial class GuildanceOrderFactory
{
    private const string Holes = "全屏变暗,全屏变暗指定卡牌,指定UI高亮";

    private static readonly string[] Sides = Enum.GetNames<Enum_Unit.Side>();

    public override void RegProperties()
    {
        base.RegProperties();
        RegFlow();
        RegMedia();
        RegHoles();
        RegHints();
        RegHandOrders();
        RegCards();
        RegUnits();
    }

    private ModSchema For(string mods) => new(this, mods);

    private void RegFlow()
    {
        var several = For("命令列表");
        several.List<OrderListFVO>("orderList", "命令列表", summary: GuildanceFactory.ShowOrderDetail);
        several.Reference("orderID", "order", "GuildanceOrderFactory");
        several.End();
        For("创建引导").Reference("guildanceID", "引导", "GuildanceFactory");
        For("段落").Reference("paragraphID", "段落", "ParagraphFactory");
    }

    private void RegMedia()
    {
        For("播放视频").Path("videoUrl", "视频地址");
        For("播放音效").Reference("soundId", "音效", "SoundFactory");
        var mixer = For("设置混音器");
        mixer.List<OrderAudioMixerFVO>("list", "设置列表", "param#value#duration");
        mixer.Path("audioMixerPath", "Audio Mixer", "AudioMixer/MixOut Test01");
        mixer.Word("param", "导出参数");
        mixer.Number("value", "目标值", "0");
        mixer.Number("duration", "持续时间/秒", "0");
        mixer.End();
        mixer.Flag("isWaitEnd", "等待结束", "True");
        mixer.Number("delayFrame", "等待延迟/秒", "0");
        var pictures = For("图片教程");
        pictures.List<OrderTutorialFVO>("list", "教程图片", "path");
        pictures.Path("path", "教程路径");
        pictures.End();
        var thing = For("设置场景对象");
        thing.Word("parentName", "父节点名称|查找隐藏对象:root/node");
        thing.Word("name", "对象名称");
        thing.Flag("isActive", "激活对象", "False");
        thing.Path("setAnimationName", "设置动画名称");
    }

    private void RegHoles()
    {
        var hole = For(Holes);
        hole.Number("position_x", "位置x", "0");
        hole.Number("position_y", "位置y", "0");
        hole.Number("height_half", "1/2高度", "0");
        hole.Number("width_half", "1/2宽度", "0");
        hole.Whole("customSortingOrder", "自定义遮罩层级", "0");
        For("全屏变暗,指定UI高亮").Flag("isCircle", "启用圆形框", "False");
        For("全屏变暗指定卡牌").Whole("cardIndex", "指定卡牌|1~6从右到左，-1~-6从左到右", "1");
        For("指定UI高亮").Word("nodeName", "节点名称|基于战斗UI的相对路径");
        For("指定UI高亮").Word("panelName", "面板名称|为空表示从BattleUI中取");
    }

    private void RegHints()
    {
        For("显示提示框,隐藏提示框").Whole("tipsIndex", "提示框编号", "0");
        var tips = For("显示提示框");
        tips.TranslatedText("text", "提示框内容");
        tips.Flag("isTyping", "开启打字机", "True");
        tips.Number("speed", "打字机速度", "0.02");
        tips.Flag("isWait", "二次点击", "True");
        For("隐藏提示框").Flag("isHideAll", "隐藏全部", "False");
        For("显示手势").Whole("fingerIndex", "手指位置", "0");
        var drag = For("拖拽提示");
        drag.Flag("isActiveSelf", "激活/隐藏该引导", "False");
        drag.Whole("cardIndex", "指定卡牌|1~6从右到左，-1~-6从左到右,0为队长技", "1");
        drag.Number("endX", "终点X", "0");
        drag.Number("endY", "终点Y", "0");
        drag.Number("duration", "缓动时间", "1");
        var click = For("点击提示");
        click.Flag("isActive", "激活该引导", "True");
        click.Flag("isLoop", "循环播放", "True");
        click.Number("posX", "X位置", "0");
        click.Number("posY", "Y位置", "0");
    }

    private void RegHandOrders()
    {
        var locked = For("禁卡牌");
        locked.Line("[1,Max]从右到左，[-1,-Max]从左到右，0全禁");
        locked.Whole("cardIndex", "可用卡牌|[1,6]从右到左，[-1,-6]从左到右，0全禁", "0");
        locked.Flag("isUseLeader", "使用队长技", "False");
        For("禁卡牌,选指定卡").Reference("targetId", "指定卡牌id", "CardFactory");
        var buttons = For("展示暂停按钮");
        buttons.Flag("isActivePauseBtn", "激活暂停按钮", "False");
        buttons.Flag("isActiveDeckBtn", "激活牌库按钮", "False");
        buttons.Flag("isActiveDiscardBtn", "激活弃牌按钮", "False");
        buttons.Flag("isActiveWeatherBtn", "激活天气按钮", "False");
        buttons.Flag("isActiveEnvironmentBtn", "激活环境按钮", "False");
        var shown = For("展示卡牌");
        shown.Whole("handIndex", "手牌位置|左起-1，右起0", "-1");
        shown.Number("posX", "X位置", "0");
        shown.Number("posY", "Y位置", "0");
        shown.Number("scaleX", "X轴缩放", "0");
        shown.Number("scaleY", "Y轴缩放", "0");
        shown.Number("offsetX", "描述X轴偏移", "0");
        shown.Number("offsetY", "描述Y轴偏移", "0");
    }

    private void RegCards()
    {
        For("加费用").Exact("cost_SN", "费用", "0");
        For("控制系统发牌").Flag("isBan", "禁用发牌", "False");
        var drawn = For("生成指定卡牌");
        drawn.Reference("unit", "角色", "UnitFactory");
        drawn.List<OrderDrawCardFVO>("list", "技能列表", "skill");
        drawn.Reference("skill", "技能", "SkillFactory");
        drawn.End();
        var deck = For("改变卡库顺序");
        deck.List<OrderChangeCardRankFVO>("cardList", "卡牌列表", "skillID#skillLv");
        Skill(deck);
        deck.End();
        var order = For("改变牌库顺序2");
        order.Line("仅改变卡牌顺序,不替换卡牌");
        order.List<OrderChangeDeckCardFVO>("cardList", "卡牌列表", "card");
        order.Reference("card", "卡牌", "CardFactory");
        order.End();
        var exchange = For("指定位置替换卡牌");
        exchange.Line("位置从右1~Max");
        exchange.Whole("cardIndex", "卡牌位置", "0");
        Skill(exchange);
    }

    private void RegUnits()
    {
        For("动作指令,技能指令").Choice("side", "阵营", Sides);
        For("动作指令,技能指令").Reference("unitId", "角色", "UnitFactory");
        For("动作指令").Reference("actionId", "动作", "UnitActionFactory");
        For("技能指令").Reference("skillId", "技能选择", "SkillFactory");
        For("技能指令").Whole("skillLv", "技能等级", "0");
        var buff = For("添加阵营Buff");
        buff.Choice("team", "阵营", Sides);
        buff.List<UnitTagFVO>("targetTagList", "筛选标签", "tagId");
        buff.Reference("tagId", "目标标签", "TagFactory");
        buff.End();
        buff.Reference("buff", "Buff", "BuffFactory");
        For("天气").Whole("level", "等级", "1");
    }

    private static void Skill(ModSchema schema)
    {
        schema.Reference("unitID", "角色", "UnitFactory");
        schema.Reference("skillID", "技能", "SkillFactory");
        schema.Whole("skillLv", "技能等级", "1");
    }
}
