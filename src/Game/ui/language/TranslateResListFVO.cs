/// <summary>One resource that looks different in a language.</summary>
public class TranslateResListFVO
{
    public string path = "";
}
