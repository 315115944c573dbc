/// <summary>An entry in the list of the testers' panel.</summary>
public class GMToolCell : Component
{
    private CellData _data;

    internal void Bind(GMTool panel) => Owner.Get<Button>()!.Clicked += () => panel.OnSelectCell(_data);

    internal void Show(CellData data)
    {
        _data = data;
        Owner.Find("Text")!.Get<Label>()!.Text = data.cellName;
        Owner.SetActive(true);
    }
}
