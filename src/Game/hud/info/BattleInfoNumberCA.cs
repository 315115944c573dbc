/// <summary>The pictures of ten digits.</summary>
public class BattleInfoNumberCA : CABase
{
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

    public BattleTextBaseCA? DigitOf(int num) => (num switch
    {
        0 => num0Id, 1 => num1Id, 2 => num2Id, 3 => num3Id, 4 => num4Id, 5 => num5Id, 6 => num6Id, 7 => num7Id, 8 => num8Id, 9 => num9Id, _ => null,
    })?.GetCA<BattleTextBaseCA>();
}
