namespace Simple.BehaviorTree;

/// <summary>A type of node: its record, its constructor, and how the editor shows it.</summary>
public record NodeType(string name, bool checkShort, Type cfgType, Func<Node> createFun, string icon, string menuPath, string desc);
