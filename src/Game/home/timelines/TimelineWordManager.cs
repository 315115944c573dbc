namespace tarn.home;

/// <summary>Kept for scripts that call it; has no effect.</summary>
public class TimelineWordManager : Component
{
    public void ShowWord(int id, SceneObject signal) { }
}
