/// <summary>A material.</summary>
public class SourceMaterial(SourceMaterialCA ca) : Product(ca)
{
    public new SourceMaterialCA ca => (SourceMaterialCA)base.ca;
}

/// <summary>The record of a material.</summary>
public class SourceMaterialCA : ItemCA;

/// <summary>A material that raises potential.</summary>
public class VelocrestSourceMaterial(VelocrestSourceMaterialCA ca) : SourceMaterial(ca)
{
    public new VelocrestSourceMaterialCA ca => (VelocrestSourceMaterialCA)base.ca;
}

/// <summary>The record of a material that raises potential.</summary>
public class VelocrestSourceMaterialCA : SourceMaterialCA
{
    [Property("经验值")] public int exp;
}

/// <summary>A consumable item.</summary>
public class UseableItem(UseableItemCA ca) : Item(ca)
{
    public new UseableItemCA ca => (UseableItemCA)base.ca;
}

/// <summary>The record of a consumable item, which is exchanged for other items.</summary>
public class UseableItemCA : ItemCA
{
    [Choice<Enum_Item.UseType>("使用类型")] public string useType = nameof(Enum_Item.UseType.Fixed);
    [Property("使用消耗数量")] public int numRequired = 1;
    [Property("能够批量使用")] public bool isBatch;

    [Summary(typeof(ItemFactory), nameof(ItemFactory.ExchangeShowDetail))]
    [Property("兑换列表")] public List<UseableItemExchangeFVO> exchangeList = [];
}

/// <summary>An item that a consumable one gives.</summary>
public class UseableItemExchangeFVO
{
    [Reference("道具", ItemFactory.Gifts)] public FactoryOrder itemId = new();
    [Property("数量")] public int num;
    [Property("权重")] public int weight;
}

/// <summary>The look of an item.</summary>
public class ItemView(ItemViewCA ca) : Product(ca)
{
    public new ItemViewCA ca => (ItemViewCA)base.ca;
}

/// <summary>The record of the look of an item.</summary>
public class ItemViewCA : CABase
{
    [Path("图标素材")] public string iconUrl = "";
}
