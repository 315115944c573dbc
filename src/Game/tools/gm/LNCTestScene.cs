/// <summary>The callbacks of a test scene from a loaded module.</summary>
public interface ILNCTestScene
{
    void Update();

    void FixedUpdate();

    void OnDestroy();
}

/// <summary>Holds a module's test scene. The game doesn't use this.</summary>
public class LNCTestScene : Component
{
    public ILNCTestScene? dllProxy;
}
