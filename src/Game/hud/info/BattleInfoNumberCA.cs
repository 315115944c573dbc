/// <summary>The record of a floating number; the costs of cards use its digits too.</summary>
public class BattleInfoNumberCA : BattleInfoBaseCA
{
    /// <summary>A picture beside the number, such as a plus.</summary>
    public FactoryOrder tagId = new();
    public FactoryOrder num0Id = new();
    public FactoryOrder num1Id = new();
    public FactoryOrder num2Id = new();
    public FactoryOrder num3Id = new();
    public FactoryOrder num4Id = new();
    public FactoryOrder num5Id = new();
    public FactoryOrder num6Id = new();
    public FactoryOrder num7Id = new();
    public FactoryOrder num8Id = new();
    public FactoryOrder num9Id = new();
    public int interval;

    /// <summary>A template with the parts "Num" and "Tag".</summary>
    public string prefab = "";

    public FactoryOrder? OrderOf(int num) => num switch
    {
        0 => num0Id, 1 => num1Id, 2 => num2Id, 3 => num3Id, 4 => num4Id, 5 => num5Id, 6 => num6Id, 7 => num7Id, 8 => num8Id, 9 => num9Id, _ => null,
    };

    public BattleTextBaseCA? DigitOf(int num) => OrderOf(num)?.GetCA<BattleTextBaseCA>();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(tagId);
        for (var num = 0; num < 10; num++)
            handler.AddId(OrderOf(num));
        handler.AddRes(prefab);
    }
}
