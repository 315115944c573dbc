using System.Globalization;

/// <summary>Parses a formula of the battle data, in which "-" and "/" are right-associative: 10-5-3 is 8.</summary>
public class ComputeExpression
{
    public Node AddNode(string formula)
    {
        formula = formula.Trim();
        var node = new Node();
        if (long.TryParse(formula, CultureInfo.InvariantCulture, out node.value_SN))
            return node;
        (node.symbol, var place) = FindSplit(formula);
        if (node.symbol != SymbolType.None)
        {
            node.left = AddNode(formula[..place]);
            node.right = AddNode(formula[(place + 1)..]);
        }
        else if (formula is ['(' or '（', .., ')' or '）'])
            return AddNode(formula[1..^1]);
        else if (formula is [var sign and ('+' or '-'), ..])
            (node.symbol, node.left, node.right) = (SymbolOf(sign), new Node(), AddNode(formula[1..]));
        else
            // Other text counts as 0, but an operand has to be there.
            _ = long.TryParse(formula[1..^1], CultureInfo.InvariantCulture, out node.value_SN);
        return node;
    }

    /// <summary>Finds the first "+" outside of brackets, otherwise the first "-", then "*", then "/". A leading one is a sign.</summary>
    private static (SymbolType Symbol, int Place) FindSplit(string formula)
    {
        var split = (Symbol: SymbolType.None, Place: 0);
        var depth = 0;
        for (var place = 0; place < formula.Length && depth >= 0; place++)
        {
            var symbol = SymbolOf(formula[place]);
            if (symbol == SymbolType.None)
                depth += formula[place] switch { '(' or '（' => 1, ')' or '）' => -1, _ => 0 };
            else if (place > 0 && depth == 0 && (split.Symbol == SymbolType.None || symbol < split.Symbol))
                split = (symbol, place);
        }
        return depth == 0 ? split : throw new InvalidOperationException($"The brackets don't match: {formula}");
    }

    private static SymbolType SymbolOf(char letter) => letter switch
    {
        '+' => SymbolType.Add,
        '-' => SymbolType.Sub,
        '*' => SymbolType.Mult,
        '/' => SymbolType.Div,
        _ => SymbolType.None,
    };
}
