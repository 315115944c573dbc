namespace tarn.home;

/// <summary>Tells when a staged scene's object has gone.</summary>
public class TimeLineLife : Component
{
    public Action<string>? callback;
    public string path = "";

    public void SetOnDestroyCallback(Action<string>? callback, string path) => (this.callback, this.path) = (callback, path);

    protected override void OnDestroyed() => callback?.Invoke(path);
}
