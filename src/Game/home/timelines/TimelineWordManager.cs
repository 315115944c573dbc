namespace tarn.home;

/// <summary>Scripts may ask it for words; the scenes show their own.</summary>
public class TimelineWordManager : Component
{
    public void ShowWord(int id, SceneObject signal) { }
}
