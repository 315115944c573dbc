/// <summary>The operator of a node in a formula.</summary>
public enum SymbolType
{
    None = 0,
    Add = 1,
    Sub = 2,
    Mult = 3,
    Div = 4,
}
