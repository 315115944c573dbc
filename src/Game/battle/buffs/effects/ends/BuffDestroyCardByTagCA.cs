/// <summary>The record of cards by their tags.</summary>
public class BuffDestroyCardByTagCA : DestroyCardsCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public string source = "";
    public string customDataTag = "";
    public long cardNumRate_SN;
    public FactoryOrder buffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.TargetType"/>: whose cards.</summary>
    public string targetType = "";

    /// <summary>Cards of the hand go only when they hold this.</summary>
    public FactoryOrder handBuffId = new();

    public bool isRandomMakeUp;
    public FactoryOrder effectId = new();
    public int hideViewDelay;
    public int destroyViewDelay;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
        handler.AddId(handBuffId);
    }
}
