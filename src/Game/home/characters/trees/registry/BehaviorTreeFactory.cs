namespace Simple.BehaviorTree;

/// <summary>Knows all kinds of nodes.</summary>
public static partial class BehaviorTreeFactory
{
    private static readonly List<NodeType> s_types = [];
    private static readonly Dictionary<Type, NodeType> s_cfgIdx = Register();

    public static IReadOnlyList<NodeType> Types => s_types;

    public static NodeType? Find(Type record) => s_cfgIdx.GetValueOrDefault(record);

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
        return s_types.ToDictionary(kind => kind.cfgType);
    }

    private static void Add<TRecord, TNode>(string name, string icon, string menuPath, string desc, bool checkShort = false)
        where TRecord : NodeCA
        where TNode : Node, new() =>
        s_types.Add(new NodeType(name, checkShort, typeof(TRecord), IdTypePool<TNode>.Get, icon, menuPath, desc));
}
