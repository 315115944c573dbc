using System.Text;

namespace Plume;

/// <summary>A number of at most three digits ("CardCost"), written with sprites.</summary>
public class UICardCost : UIBase
{
    private readonly StringBuilder _sb = new(100);
    private Label? _tmp;
    private int _currentNum = -1;

    public Label? Tmp { get { Init(); return _tmp; } }

    protected override void InitPrivate()
    {
        _tmp = Owner.Get<Label>();
        _currentNum = -1;
        base.InitPrivate();
    }

    public void SetNum(int num, bool isForce = false)
    {
        if (num == _currentNum && !isForce || Tmp is null)
            return;
        _currentNum = num;
        _sb.Clear();
        foreach (var digit in (Math.Abs(num) % 1000).ToString())
            _sb.Append("<sprite=").Append(digit).Append('>');
        _tmp!.Text = _sb.ToString();
    }
}
