/// <summary>A panel that writes the profiler's reports about a given class.</summary>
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
