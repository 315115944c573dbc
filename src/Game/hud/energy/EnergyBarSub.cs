using System.Text;

/// <summary>The player's present and maximum energy, written with sprites of digits.</summary>
public class EnergyBarSub : Component
{
    private readonly StringBuilder _sb = new(100);
    private Label _energyCurrentTxt = null!;
    private Label _energyMaxTxt = null!;
    private int _currentCost = -1;
    private int _currentCostMax = -1;

    public void SetEnergy(int current, int max, float percent)
    {
        Write(_energyCurrentTxt, current, ref _currentCost);
        Write(_energyMaxTxt, max, ref _currentCostMax);
    }

    protected override void OnCreated()
    {
        _energyCurrentTxt = Owner.Part<Label>("Cost");
        _energyMaxTxt = Owner.Part<Label>("CostMax");
    }

    private void Write(Label label, int number, ref int shown)
    {
        if (number == shown)
            return;
        shown = number;
        label.Text = _sb.Clear().AppendDigits(number % 1000).ToString();
    }
}
