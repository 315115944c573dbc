/// <summary>The record of a cut-in: the names of the parts of its template, and the background's animation for each colour of cards.</summary>
public class CutInEffectCA : TemplateEffectCA
{
    public string skillNameNodeName = "";
    public string headNodeName = "";
    public string bgSkelNodeName = "";
    public string redAction = "";
    public string greenAction = "";
    public string blueAction = "";
    public string yellowAction = "";
    public string purpleAction = "";
    public string blackAction = "";
}
