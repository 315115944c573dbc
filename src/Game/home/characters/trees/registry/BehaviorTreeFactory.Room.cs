namespace Simple.BehaviorTree;

public static partial class BehaviorTreeFactory
{
    private static void AddRoomType()
    {
        Add<FindFavoriteRoomCA, FindFavoriteRoom>("查询喜爱车厢", "conditional", "车厢/Conditional/查询喜爱车厢",
            "检查目标人物最喜欢车厢，返回值唯一,如果没找到返回false", checkShort: true);
        Add<FindAroundRoomCA, FindAroundRoom>("查询周围车厢", "conditional", "车厢/Conditional/查询周围车厢",
            "检查目标人物周围的车厢，返回值唯一,如果没找到返回false", checkShort: true);
        Add<RoomCheckTagCA, RoomCheckTag>("车厢检查标签", "conditional", "车厢/Conditional/检查标签",
            "检查目标车厢的标签的值是否为输入值");
        Add<ChangeRoomCA, ChangeRoom>("切换车厢", "action", "车厢/Action/切换车厢",
            "将行为树拥有者切换到目标的车厢内");
        Add<SetCoachValueCA, SetCoachValue>("获取车厢人数", "action", "车厢/Action/获取车厢人数",
            "将指定车厢的角色数量设置到目标变量");
        Add<RoomTagActionCA, RoomTagAction>("车厢标签操作", "action", "车厢/Action/标签操作",
            "对目标车厢的标签进行增删改查");
        Add<SetCoachIdxCA, SetCoachIdx>("获取车厢序号", "action", "车厢/Action/获取车厢序号",
            "将指定车厢的序号设置到目标变量(从车头1开始到车尾n)");
    }
}
