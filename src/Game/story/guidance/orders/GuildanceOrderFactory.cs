using System.Xml;

/// <summary>The records of the orders in a battle's lessons.</summary>
public class GuildanceOrderFactory : FactoryBase
{
    /// <summary>The orders whose highlighted area can be round.</summary>
    internal const string Shaped = "全屏变暗,指定UI高亮";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "战斗引导命令";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods()
    {
        Order<OrderPauseGame, OrderBaseCA>("暂停游戏");
        Order<OrderCancelPause, OrderBaseCA>("取消暂停");
        Order<OrderList, OrderListCA>("命令列表");
        Order<OrderGameOver, OrderGameOverCA>("结束游戏");
        Order<OrderCreateGuildance, OrderCreateGuildanceCA>("创建引导");
        Order<OrderScreenDark, OrderScreenDarkCA>("全屏变暗");
        Order<OrderSelectUIByName, OrderSelectUIByNameCA>("指定UI高亮");
        Order<OrderScreenDarkWithCard, OrderScreenDarkWithCardCA>("全屏变暗指定卡牌");
        Order<OrderScreenNormal, OrderBaseCA>("全屏正常");
        Order<OrderCardDisable, OrderCardDisableCA>("禁卡牌");
        Order<OrderCardEnable, OrderCardEnableCA>("解禁卡牌");
        Order<OrderClearSkillCD, OrderClearSkillCDCA>("重置技能CD");
        Order<OrderChangeCardRank, OrderChangeCardRankCA>("改变卡库顺序");
        Order<OrderExchangeCard, OrderExchangeCardCA>("指定位置替换卡牌");
        Order<OrderExcuteAction, OrderExcuteActionCA>("动作指令");
        Order<OrderSkillAction, OrderSkillActionCA>("技能指令");
        Order<OrderPlayVideo, OrderPlayVideoCA>("播放视频");
        Order<OrderShowTips, OrderShowTipsCA>("显示提示框");
        Order<OrderHideTips, OrderHideTipsCA>("隐藏提示框");
        Order<OrderFingerShow, OrderFingerShowCA>("显示手势");
        Order<OrderFingerHide, OrderBaseCA>("隐藏手势");
        Order<OrderParagraph, OrderParagraphCA>("段落");
        Order<OrderWeather, OrderWeatherCA>("天气");
        Order<OrderPlaySound, OrderPlaySoundCA>("播放音效");
        Order<OrderAddCost, OrderAddCostCA>("加费用");
        Order<OrderFullLeaderPower, OrderFullLeaderPowerCA>("队长技充能");
        Order<OrderSetAudioMixer, OrderSetAudioMixerCA>("设置混音器");
        Order<OrderRemoveGuildanceExceptSelf, OrderRemoveGuildanceExceptSelfCA>("移除自身外all引导");
        Order<OrderControlDrawCard, OrderControlDrawCardCA>("控制系统发牌");
        Order<OrderDrawCard, OrderDrawCardCA>("生成指定卡牌");
        Order<OrderRemoveDrawCard, OrderRemoveDrawCardCA>("移除引导卡牌");
        Order<OrderTutorial, OrderTutorialCA>("图片教程");
        Order<OrderPauseBtn, OrderPauseBtnCA>("展示暂停按钮");
        Order<OrderChangeDeckCard, OrderChangeDeckCardCA>("改变牌库顺序2");
        Order<OrderDragFinger, OrderDragFingerCA>("拖拽提示");
        Order<OrderClickTip, OrderClickTipCA>("点击提示");
        Order<OrderSetObject, OrderSetObjectCA>("设置场景对象");
        Order<OrderBeFullOfDiscardBtn, OrderBeFullOfDiscardBtnCA>("弃牌按钮充能");
        Order<OrderAddTeamBuff, OrderAddTeamBuffCA>("添加阵营Buff");
        Order<OrderShowHandCard, OrderShowHandCardCA>("展示卡牌");
        Order<OrderClickForbid, OrderBaseCA>("禁用点击");
        Order<OrderClickRelease, OrderBaseCA>("解禁点击");
        Order<OrderSetChooseCard, OrderSetChooseCardCA>("选指定卡");
        Order<OrderForceHideDiscardTip, OrderBaseCA>("强制跳过弃牌弹窗");
    }

    public static string ShowOrderDetail(XmlElement row) => RecordText.NameOf(row, "orderID", nameof(GuildanceOrderFactory));

    private void Order<TOrder, TRecord>(string mod) where TOrder : OrderBase where TRecord : CABase => RegMod(mod, typeof(TOrder), typeof(TRecord));
}
