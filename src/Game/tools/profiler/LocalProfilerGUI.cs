/// <summary>Writes the profiler's reports for the class that a developer names.</summary>
public class LocalProfilerGUI : GuiPanel
{
    public string stringToEdit = "";

    protected override void OnGui()
    {
        stringToEdit = Gui.TextField(new Rect(20, 130, 300, 56), stringToEdit);
        if (Gui.Button(new Rect(20, 194, 300, 66), "性能Log"))
            LocalProfilerTools.LogAllFieldTable(CBus.Instance, stringToEdit);
    }
}
