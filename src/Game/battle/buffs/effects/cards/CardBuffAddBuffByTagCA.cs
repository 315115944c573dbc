/// <summary>The record of a buff for cards by their tags.</summary>
public class CardBuffAddBuffByTagCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Cards.CardPositionType"/>.</summary>
    public string from = "";

    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public int cardNum;

    /// <summary>A card may get it more than once.</summary>
    public bool isRepeatable;

    public FactoryOrder cardId = new();
    public FactoryOrder buffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.TargetType"/>: whose cards.</summary>
    public string targetType = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
