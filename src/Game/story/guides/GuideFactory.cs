/// <summary>The records of what the player is shown outside of battles.</summary>
public class GuideFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "引导";
    }

    public override void RegMods() => RegMod("引导", typeof(Guide), typeof(GuideCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Line("");
        schema.Flag("isRunInterrupt", "中断触发|进入游戏第一个引导是这个才会触发，不然就跳过，用于引导中断了回到之前的样式", "False");
        schema.Flag("isInterruptedSkip", "执行中断后跳过|上一个执行的引导是中断引导,则跳过当前引导", "False");
        schema.Reference("assignGuideId", "指定下一个执行的引导", "GuideFactory");
        schema.Line("引导条件");
        schema.Whole("playerLevel", "玩家等级|大于等于", "1");
        schema.Reference("levelFinishedFO", "完成指定关卡", "LevelFactory");
        schema.Reference("reachStation", "到达指定车站", "HomeStationFactory");
        schema.Reference("completeQuest", "完成指定任务", "QuestFactory");
        schema.Whole("curStationRepLvLimit", "当前城市声望|声望等级", "0");
        schema.Line("触发方式");
        schema.Reference("triggerMeetEvent", "遇到指定事件", "AFKEventFactory");
        schema.Word("triggerPanelName", "打开指定面板|不填进入主场景打开主界面之前直接触发,可以填多个面板,面板间用‘#’分割", "");
        schema.Word("triggerProtocol", "协议|需要等待服务端回调触发", "");
        schema.Reference("triggerQuest", "任务完成", "QuestFactory");
        schema.Word("apiName", "传序号的协议|输入对应的协议名称", "");
        schema.Flag("isEndLoading", "是否loading结束后触发", "False");
        schema.Line("");
        schema.List<GuideFVO>("orderList", "引导命令列表", "orderId");
        schema.Reference("orderId", "命令", "GuideOrderFactory");
        schema.End();
    }
}
