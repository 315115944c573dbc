/// <summary>A line that a character says in a staged scene.</summary>
public class TimelineWordCA : CABase
{
    [TranslatedText("对话")] public string word = "";
}
