/// <summary>Shows the pictures at the end of a story. So far there are none.</summary>
public class GalEndingMain : Component
{
    public void StartCG(Action callback) => callback();
}
