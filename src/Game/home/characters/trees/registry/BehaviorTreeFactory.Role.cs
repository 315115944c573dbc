namespace Simple.BehaviorTree;

public static partial class BehaviorTreeFactory
{
    private static void AddRoleType()
    {
        Add<RoleFlagCounterCA, RoleFlagCounter>("标记计数", "decorator", "角色/Decorator/标记计数",
            "这个节点进入角色标记加一，退出角色标记减一");
        Add<IsRoleFlagExistCA, IsRoleFlagExist>("标记存在", "conditional", "角色/Conditional/标记存在",
            "检查角色身上标记是否存在，如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<FindRoleByFlagCA, FindRoleByFlag>("查找标记角色", "conditional", "角色/Conditional/查找标记角色",
            "查找场景中有这个标记的角色,如果找不到返回失败");
        Add<FindRoleByRangeCA, FindRoleByRange>("查找范围角色", "conditional", "角色/Conditional/查找范围角色",
            "相对范围内的角色,如果找不到返回失败");
        Add<FindRandomTileCA, FindRandomTile>("查找随机地块", "conditional", "角色/Conditional/查找随机地块",
            "如果没有空地块，则失败");
        Add<FindChatTileCA, FindChatTile>("查询聊天地块", "conditional", "角色/Conditional/查询聊天地块",
            "查找两个人可以聊天的地块，先从目标相对使用者的相对方向查找1个距离的地块，如果没有或是被占用则切换使用者，如果还没有就从他们之间的位置遍历地块");
        Add<CheckTagCA, CheckTag>("检查标签", "conditional", "角色/Conditional/检查标签",
            "检查目标角色的标签的值是否为输入值");
        Add<CheckRoleTagCA, CheckRoleTag>("检查性格标签", "conditional", "角色/Conditional/检查性格标签(未完成)",
            "对目标的性格标签进行进行确认", checkShort: true);
        Add<CheckRoleReceptionistCA, CheckRoleReceptionist>("检查角色副官", "conditional", "角色/Conditional/检查角色副官",
            "判断角色是否副官", checkShort: true);
        Add<CompareRoleCfg, CompareRole>("比较角色", "conditional", "角色/Conditional/比较角色",
            "判断两个角色是否相等", checkShort: true);
        Add<SetTargetCA, SetTarget>("设置目标", "action", "角色/Action/设置目标",
            "将行为树的使用者的对象目标设置为值里的角色", checkShort: true);
        Add<TraceCA, Trace>("追踪", "action", "角色/Action/追踪",
            "追踪人物，直到达到完成距离", checkShort: true);
        Add<MoveCA, Move>("移动地块", "action", "角色/Action/移动地块",
            "移动到目标地块，直到达到完成距离", checkShort: true);
        Add<SetTargetFurnitureCA, SetTargetFurniture>("锁定家具移动", "action", "角色/Action/锁定家具移动",
            "一个合并节点，锁定一个家具，直接朝向移动", checkShort: true);
        Add<DoWorkCA, DoWork>("操作", "action", "角色/Action/操作",
            "让目标执行操作，等待操作结束", checkShort: true);
        Add<DoTalkCA, DoTalk>("吐槽", "action", "角色/Action/吐槽",
            "让目标单独吐槽一下，并执行动画", checkShort: true);
        Add<DoAutomaticTalkCA, DoAutomaticTalk>("自言自语", "action", "角色/Action/自言自语",
            "自言自语", checkShort: true);
        Add<DoChatCA, DoChat>("聊天", "action", "角色/Action/聊天",
            "群体开始聊天", checkShort: true);
        Add<SetFaceDirCA, SetFaceDir>("转向", "action", "角色/Action/转向",
            "转变目标朝向，永远是true", checkShort: true);
        Add<DoEatCA, DoEat>("吃饭", "action", "角色/Action/吃饭",
            "角色吃饭，等待吃饭结束", checkShort: true);
        Add<DoDrinkCA, DoDrink>("喝饮料", "action", "角色/Action/喝饮料",
            "角色喝饮料，等待喝饮料结束", checkShort: true);
        Add<LeaveCA, Leave>("离开", "action", "角色/Action/离开",
            "角色移动到指定地块离开", checkShort: true);
        Add<MoveInBgCA, MoveInBg>("角色背景移动", "action", "角色/Action/角色背景移动",
            "角色背景移动", checkShort: true);
        Add<PickUpCA, PickUp>("拿起", "action", "角色/Action/拿起",
            "将目标家具拿起,如果不可拿起，则返回失败", checkShort: true);
        Add<ShowAnimeCA, ShowAnime>("播放动作", "action", "角色/Action/播放动作",
            "直接播放指定动作", checkShort: true);
        Add<ShowEmotionCA, ShowEmotion>("表达情绪", "action", "角色/Action/表达情绪",
            "直接播放情绪动作，打断表情", checkShort: true);
        Add<ChangeFaceCA, ChangeFace>("切换表情", "action", "角色/Action/切换表情",
            "切换脸部表情，持续N秒，如果时间填-99则一直保持这个表情，直到下次打断", checkShort: true);
        Add<ChangeTreeCA, ChangeTree>("切换树", "action", "角色/Action/切换树",
            "切换行为树，如果填写为空，如果填写last，则还原上次的行为树", checkShort: true);
        Add<WaitRoleStateCA, WaitRoleState>("等待状态", "action", "角色/Action/等待状态",
            "指定一个目标，等待目标的状态为指定状态为止", checkShort: true);
        Add<GetNearbyNullTileCA, GetNearbyNullTile>("获得周围附近一个空地块", "action", "角色/Action/获得周围空地快",
            "没有，则失败");
        Add<ChangeRolePosCA, ChangeRolePos>("修改角色位置", "action", "角色/Action/修改角色位置",
            "没有，则失败");
        Add<CheckTileFurnitureInteractCA, CheckTileFurnitureInteract>("检测地块上可交互家具", "action", "角色/Action/检测地块上可交互家具",
            "如果有，返回地块，没有则失败");
        Add<OffsetMoveCA, OffsetMove>("模型偏移", "action", "角色/Action/模型偏移",
            "将模型向指定坐标偏移，或是返回远点", checkShort: true);
        Add<RoleDistanceCA, RoleDistance>("角色距离", "action", "角色/Action/角色距离",
            "计算两个角色间的距离，如果角色不存在则结果为0返回失败");
        Add<FindQueueTileCA, FindQueueTile>("角色排队", "action", "角色/Action/角色排队",
            "角色排队");
        Add<CheckQueueCA, CheckQueue>("角色队列判断", "action", "角色/Action/角色队列判断",
            "判断角色排队情况");
        Add<MoveClickFurnitureTileCA, MoveClickFurnitureTile>("查找主动交互家具地块", "action", "角色/Action/移动到主动交互家具处",
            "移动到主动交互家具处");
        Add<TriggerSceneEventCA, TriggerSceneEvent>("触发关卡事件", "action", "角色/Action/触发关卡事件",
            "触发关卡事件");
        Add<TagActionCA, TagAction>("标签操作", "action", "角色/Action/标签操作",
            "对目标的标签进行增删改查", checkShort: true);
        Add<SetCharacterValueCA, SetCharacterValue>("设置角色", "action", "角色/Action/设置角色",
            "将目标变量存入RoleB，永远为成功", checkShort: true);
        Add<AddRoleGroupMgrCA, AddRoleGroupMgr>("加入群体", "action", "群体/Action/加入群体",
            "将当前角色加入角色群体管理器中，加入之后可以获取群体攻击目标和群体包围目标");
        Add<GroupMoveCA, GroupMove>("群体移动", "action", "群体/Action/群体移动",
            "将当前群里按照目标家具移动");
        Add<CheckGroupCA, CheckGroup>("检查群体", "conditional", "群体/Conditional/检查群体",
            "检查群体人数是否符合家具标准");
        Add<GroupDoWorkCA, GroupDoWork>("群体工作", "conditional", "群体/Conditional/群体工作",
            "使指定群体执行目标家具的工作");
        Add<MakeGroupCA, MakeGroup>("组件群体", "action", "群体/Action/组件群体",
            "以目标家具为目标，组件符合家具使用最小人数的队伍");
    }
}
