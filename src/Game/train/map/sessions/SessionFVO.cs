namespace R.MapEvent;

/// <summary>A pin of the map itself.</summary>
public class SessionFVO : ChildNeddleFVO;
