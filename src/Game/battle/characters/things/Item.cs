/// <summary>An item. The game only uses its record.</summary>
public class Item(ItemCA ca) : Product(ca)
{
    public new ItemCA ca => (ItemCA)base.ca;
}

/// <summary>The record of an item.</summary>
public class ItemCA : CABase
{
    [Translated("名称")] public string name = "";
    [ByFactory] public FactoryOrder viewId = new();
    [Choice<Enum_Item.ItemQuality>("品质")] public string quality = nameof(Enum_Item.ItemQuality.White);

    /// <summary>The quality as a number from 1; 0 when it is unknown.</summary>
    [Counted] public int qualityInt;

    [TranslatedText("描述")] public string des = "";
    [ByFactory, ForBattle] public string iconPath = "";

    public override void Init()
    {
        base.Init();
        if (Enum.TryParse<Enum_Item.ItemQuality>(quality, out var known) && Enum.IsDefined(known))
            qualityInt = (int)known + 1;
    }
}
