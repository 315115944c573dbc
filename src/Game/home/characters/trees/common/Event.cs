namespace Simple.BehaviorTree;

/// <summary>A place for something that happens; nothing does. No behaviour can name this kind yet.</summary>
public class Event : Conditional
{
    private int m_field;

    public EventCA CfgEx => (EventCA)Cfg;

    public int Field { get => m_field; set => m_field = value; }

    public int FieldRead => m_field;
}
