/// <summary>Lays the cut-ins of skills over each other.</summary>
public class CutInController
{
    public void AddCutIn(CutInEffect cutIn) { }
}
