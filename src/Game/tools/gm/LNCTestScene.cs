/// <summary>What a test scene of a loaded module may do.</summary>
public interface ILNCTestScene
{
    void Update();

    void FixedUpdate();

    void OnDestroy();
}

/// <summary>A place for a module's test scene. The game doesn't use this.</summary>
public class LNCTestScene : Component
{
    public ILNCTestScene? dllProxy;
}
