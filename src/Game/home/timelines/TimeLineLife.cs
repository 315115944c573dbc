namespace tarn.home;

/// <summary>Runs a callback when a staged scene's object is destroyed.</summary>
public class TimeLineLife : Component
{
    public Action<string>? callback;
    public string path = "";

    public void SetOnDestroyCallback(Action<string>? callback, string path) => (this.callback, this.path) = (callback, path);

    protected override void OnDestroyed() => callback?.Invoke(path);
}
