using System.Text;

namespace Plume;

/// <summary>A number of at most three digits ("CardCost"), written with sprites.</summary>
public class UICardCost : UIBase
{
    private readonly StringBuilder _builder = new(100);
    private Label? _label;
    private int _number = -1;

    public Label? Tmp { get { Init(); return _label; } }

    protected override void InitPrivate()
    {
        _label = Owner.Get<Label>();
        _number = -1;
        base.InitPrivate();
    }

    public void SetNum(int number, bool isForce = false)
    {
        if (number == _number && !isForce || Tmp is null)
            return;
        _number = number;
        _builder.Clear();
        foreach (var digit in (Math.Abs(number) % 1000).ToString())
            _builder.Append("<sprite=").Append(digit).Append('>');
        _label!.Text = _builder.ToString();
    }
}
