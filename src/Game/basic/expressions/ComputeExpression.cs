using System.Globalization;

/// <summary>
/// Parses a formula of the battle data. It is split recursively at one operator, so "-" and "/" are right-associative:
/// 10-5-3 is 8. Recorded battles depend on it.
/// </summary>
public class ComputeExpression
{
    private SymbolType _outSymbol;
    private int _outSymbolIndex;
    private SymbolType _inSymbol;
    private int _inSymbolIndex;
    private int _inSymbolLevel;

    public Node AddNode(string formula)
    {
        var node = new Node();
        if (long.TryParse(formula, CultureInfo.InvariantCulture, out node.value_SN))
            return node;
        _inSymbolLevel = 0;
        var depth = 0;
        var isBracket = true;
        for (var index = 1; index <= formula.Length; index++)
        {
            var letter = formula[index - 1];
            if (letter is '(' or '（')
                depth++;
            else if (letter is ')' or '）')
            {
                if (--depth < 0)
                    throw new InvalidOperationException($"A bracket is closed that was never opened: {formula}");
            }
            else if (letter is not ('+' or '-' or '*' or '/') || IsSign(formula, index))
                continue;
            else if (depth > 0)
            {
                if (_inSymbolLevel > depth)
                    _inSymbol = SymbolType.None;
                SetSymbol(letter, index, false, depth);
            }
            else
            {
                isBracket = false;
                if (SetSymbol(letter, index, true, 0))
                    break;
            }
        }
        SetNode(formula, node, isBracket);
        return node;
    }

    /// <summary>Considers an operator as the next place to split; returns whether the present choice outside of brackets is "+".</summary>
    private bool SetSymbol(char symbol, int index, bool isOutSymbol, int level)
    {
        if (index == 1)
            return _outSymbol == SymbolType.Add;
        var offered = symbol switch { '+' => SymbolType.Add, '-' => SymbolType.Sub, '*' => SymbolType.Mult, _ => SymbolType.Div };
        if (isOutSymbol)
        {
            if (IsLooser(offered, _outSymbol))
                (_outSymbol, _outSymbolIndex) = (offered, index);
        }
        else if (offered == SymbolType.Add ? _inSymbol == SymbolType.None || _inSymbolLevel >= level : IsLooser(offered, _inSymbol))
            (_inSymbol, _inSymbolIndex, _inSymbolLevel) = (offered, index, level);
        return _outSymbol == SymbolType.Add;
    }

    // A sign in front of a number is not an operator.
    private static bool IsSign(string formula, int index) => index > 1 && formula[index - 2] is '(' or '（';

    private static bool IsLooser(SymbolType offered, SymbolType held) => held == SymbolType.None || offered < held;

    private void SetNode(string formula, Node node, bool isBracket)
    {
        node.symbol = isBracket ? _inSymbol : _outSymbol;
        var index = isBracket ? _inSymbolIndex : _outSymbolIndex;
        _inSymbol = _outSymbol = SymbolType.None;
        if (node.symbol == SymbolType.None)
        {
            _ = long.TryParse(formula[1..^1], CultureInfo.InvariantCulture, out node.value_SN);
            return;
        }
        var edge = isBracket ? 1 : 0;
        node.left = AddNode(formula[edge..(index - 1)]);
        node.right = AddNode(formula[index..^edge]);
    }
}
