using System.Text;

/// <summary>The player's present and maximum energy, written with sprites of digits.</summary>
public class EnergyBarSub : Component
{
    private readonly StringBuilder _builder = new(100);
    private Label _currentText = null!;
    private Label _maxText = null!;
    private int _currentCost = -1;
    private int _currentCostMax = -1;

    public void SetEnergy(int current, int max, float percent)
    {
        Write(_currentText, current, ref _currentCost);
        Write(_maxText, max, ref _currentCostMax);
    }

    protected override void OnCreated()
    {
        _currentText = Owner.Part<Label>("Cost");
        _maxText = Owner.Part<Label>("CostMax");
    }

    private void Write(Label label, int number, ref int shown)
    {
        if (number == shown)
            return;
        shown = number;
        label.Text = _builder.Clear().AppendDigits(number % 1000).ToString();
    }
}
