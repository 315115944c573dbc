/// <summary>Logic that has steps.</summary>
public class LogicContainer(LogicCA record) : LogicBase(record)
{
    /// <summary>Jumps to the step with this label, if there is one.</summary>
    public virtual bool GotoLabel(string label) => false;
}
