using as3;
using as3.flash.utils;

/// <summary>Remembers which paragraph plays and what the player has answered.</summary>
public class PlotManager : ManagerBase
{
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();

    public Paragraph? currentParagraph;

    /// <summary>The index of the answer to each question; -1 if it was never asked.</summary>
    public AS3Dictionary selectionDictionary = null!;

    public int lastQuestionPlotId = -1;
    public int lastSelectionIndex = -1;
    public string lastSelectionName = "";

    public override void Init()
    {
        base.Init();
        selectionDictionary = new Answers();
    }

    public override void Clear()
    {
        selectionDictionary = new Answers();
        currentParagraph = null;
        base.Clear();
    }

    /// <summary>Clears the answers for the next player.</summary>
    public void ForgetAnswers()
    {
        selectionDictionary = new Answers();
        SetSelection(-1, "", -1);
    }

    public void SetSelection(int questionPlotId, string name, int index)
    {
        if (!string.IsNullOrEmpty(name))
            selectionDictionary[name] = index;
        (lastSelectionName, lastQuestionPlotId, lastSelectionIndex) = (name, questionPlotId, index);
    }

    /// <summary>Tells the listeners that a paragraph has ended.</summary>
    public void SetPlotStatus(bool finish)
    {
        if (finish)
            Events?.Broadcast(Enum_Event.OrderPlotStatus);
    }

    /// <summary>The object that a click at a position on the screen would hit.</summary>
    public SceneObject? GetRaycastHitObj(float x, float y, float z) => PointerEvents.At(new(x, y));

    private sealed class Answers : AS3Dictionary
    {
        public override object? this[object? key]
        {
            get => key is not null && ContainsKey(key) ? base[key] : -1;
            set => base[key] = value;
        }
    }
}
