namespace Simple.BehaviorTree;

/// <summary>The registry of all node types.</summary>
public static partial class BehaviorTreeFactory
{
    private static readonly List<NodeType> AllTypes = [];
    private static readonly Dictionary<Type, NodeType> TypesByRecord = Register();

    public static IReadOnlyList<NodeType> Types => AllTypes;

    public static NodeType? Find(Type record) => TypesByRecord.GetValueOrDefault(record);

    public static Node? CreateNode(NodeCA cfg)
    {
        if (Find(cfg.GetType()) is { } kind)
            return kind.createFun();
        Engine.Log.Error($"未知的类型:{cfg.GetType().Name}");
        return null;
    }

    private static Dictionary<Type, NodeType> Register()
    {
        AddCommonType();
        AddMathType();
        AddRoleType();
        AddFurnitureType();
        AddRoomType();
        return AllTypes.ToDictionary(kind => kind.cfgType);
    }

    private static void Add<TRecord, TNode>(string name, string icon, string menuPath, string desc, bool checkShort = false)
        where TRecord : NodeCA
        where TNode : Node, new() =>
        AllTypes.Add(new NodeType(name, checkShort, typeof(TRecord), IdTypePool<TNode>.Get, icon, menuPath, desc));
}
