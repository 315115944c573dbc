/// <summary>A picture or a model of the landscape.</summary>
public class HomeTrainResCA : CABase
{
    public string path = "";

    /// <summary>A template, when there is no picture.</summary>
    public string threeDPath = "";
}
