/// <summary>A portrait for the story.</summary>
public class PortraitPlotResFVO
{
    public string plotResUrl = "";
}
