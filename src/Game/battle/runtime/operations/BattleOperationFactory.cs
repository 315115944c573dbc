/// <summary>Creates the queued operations of the sides, and the moves of cards that wait to be shown. Its records are made here, not read.</summary>
public class BattleOperationFactory : FactoryBase
{
    public enum productType
    {
        BattleOperation, CardViewOperation,
    }

    public enum CardViewAction
    {
        Null, SysShuffle, DeckDrawToHand, DeckDrawToGrave, DeckSearchToHand, DeckSearchToGrave, DeckDestroy, HandToDeck, HandToGrave, HandDestroy,
        CreateToDeck, CreateToHand, CreateToGrave, CreateToDestroy, GraveSearchToHand, GraveSearchToDeck, GraveDestroy, ChangeCardHand, ChangeCardDeck,
        ChangeCardGrave, ChangeLeaderCard, handCardAddBuff, TeamCardToDeck, ChooseCardDeckToHand, AddCardViewEffect, RemoveCardEffect, SyncCardTag,
        AddCardViewBuff, DispelCardViewBuff, ChooseCardDeckToGrave,
    }

    public int factoryID;

    internal override bool HasFile => false;

    public override void Init()
    {
        base.Init();
        nameCN = "战斗命令";
        _memoryPoolCapacityEach = 10;
        _memoryPoolCapacityTotal = 50;
    }

    public override void RegMods()
    {
        RegMod("BattleOperation", typeof(BattleOperation), typeof(BattleOperationCA));
        RegMod("CardViewOperation", typeof(BattleOperationCardView), typeof(BattleOperationCardViewCA));
    }

    public override void InitParams()
    {
        base.InitParams();
        factoryID = _dataManager!.GetStartID(nameof(BattleOperationFactory));
        KeepRecord(factoryID + (int)productType.BattleOperation, "BattleOperation", new BattleOperationCA());
        KeepRecord(factoryID + (int)productType.CardViewOperation, "CardViewOperation", new BattleOperationCardViewCA());
    }

    public override Product? Produce(int id) => base.Produce(factoryID + id);
}
