/// <summary>A node of a formula's syntax tree: a number, or an operator with two operands.</summary>
public class Node
{
    public SymbolType symbol;
    public long value_SN;
    public Node? left;
    public Node? right;

    public long GetValueSN() => symbol switch
    {
        SymbolType.None => value_SN,
        SymbolType.Add => unchecked(left!.GetValueSN() + right!.GetValueSN()),
        SymbolType.Sub => unchecked(left!.GetValueSN() - right!.GetValueSN()),
        SymbolType.Mult => SafeMath.Multiplication(left!.GetValueSN(), right!.GetValueSN()),
        SymbolType.Div => SafeMath.Division(left!.GetValueSN(), right!.GetValueSN()),
        _ => 0,
    };
}
