/// <summary>What a node of a formula does with its two sides.</summary>
public enum SymbolType
{
    None = 0,
    Add = 1,
    Sub = 2,
    Mult = 3,
    Div = 4,
}
