/// <summary>Enumerations of the shop. The game doesn't use this.</summary>
public static class Enum_Commodity
{
    public enum ConsumptionType
    {
        普通货币, 高级货币, RMB,
    }
}
