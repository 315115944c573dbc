/// <summary>Whether a scene takes the place of the others or joins them.</summary>
public enum LoadSceneMode
{
    Single = 0,
    Additive = 1,
}
