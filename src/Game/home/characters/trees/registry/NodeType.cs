namespace Simple.BehaviorTree;

/// <summary>A kind of node: its record, how one is made, and how the editor shows it.</summary>
public record NodeType(string name, bool checkShort, Type cfgType, Func<Node> createFun, string icon, string menuPath, string desc);
