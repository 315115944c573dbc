/// <summary>The record of a skill whose cards are made.</summary>
public class BuffCreateCardCA : BuffCreateCardBaseCA
{
    public FactoryOrder drawCardId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(drawCardId);
    }
}
