/// <summary>An exercise with linear interpolation.</summary>
public class LearnLerp : Component
{
    public Vector3 a = Vector3.Zero;
    public Vector3 b = new(10, 10, 10);
    public Color red = new(1, 0, 0);
    public Color blue = new(0, 0, 1);
    public Color newColor;
    public float hp = 50;

    protected override void OnStarted()
    {
        Log.Info($"{float.Lerp(0, 10, 0.7f)}");
        Log.Info($"{Vector3.Lerp(a, b, 0.5f)}");
        newColor = Color.Lerp(red, blue, 0.5f);
        Log.Info($"{Math.Clamp(hp, 0, 100)}");
    }
}
