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
    public int exp;
}

/// <summary>Something that can be used up.</summary>
public class UseableItem(UseableItemCA ca) : Item(ca)
{
    public new UseableItemCA ca => (UseableItemCA)base.ca;
}

/// <summary>The record of something that turns into other things when it is used.</summary>
public class UseableItemCA : ItemCA
{
    public string useType = nameof(Enum_Item.UseType.Fixed);
    public int numRequired = 1;
    public bool isBatch;
    public List<UseableItemExchangeFVO> exchangeList = [];
}

/// <summary>What using a thing gives.</summary>
public class UseableItemExchangeFVO
{
    public FactoryOrder itemId = new();
    public int num;
    public int weight;
}

/// <summary>How a thing looks.</summary>
public class ItemView(ItemViewCA ca) : Product(ca)
{
    public new ItemViewCA ca => (ItemViewCA)base.ca;
}

/// <summary>The record of how a thing looks.</summary>
public class ItemViewCA : CABase
{
    [Path("图标素材")] public string iconUrl = "";
}
