/// <summary>How somebody moves.</summary>
public class AnimePart
{
    public void Play(string animation, bool isLoop, Action? onComplete) { }

    public void Pause() { }
}
