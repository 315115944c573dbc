/// <summary>A line that somebody says in a staged scene.</summary>
public class TimelineWordCA : CABase
{
    public string word = "";
}
