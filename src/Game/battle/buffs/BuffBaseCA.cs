/// <summary>The record of a buff.</summary>
public class BuffBaseCA : CABase
{
    /// <summary>The name of an <see cref="Enum_Buff.BaseEffect"/>.</summary>
    public string baseEffect = "";

    /// <summary>The buff ends with the action in which its holder is.</summary>
    public bool isBindAction;

    /// <summary>It acts where it was made, not where its holder can be hit.</summary>
    public bool isNotChangePos;

    public List<BattleTagFVO> battleTagIdList = [];
    public List<CardTagFVO> typeTagList = [];
    public FactoryOrder sound = new();
}
