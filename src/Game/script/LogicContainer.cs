/// <summary>Logic that has steps.</summary>
public class LogicContainer(LogicCA record) : LogicBase(record)
{
    /// <summary>Goes on at the step with this label next, if there is one.</summary>
    public virtual bool GotoLabel(string label) => false;
}
