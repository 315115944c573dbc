/// <summary>Hangs a place that stands behind the main screen before the main scene's camera.</summary>
public class PlaceCanvas : Component
{
    protected override void OnEnabled() => Owner.Get<Canvas>()!.Camera = World.Find("EnvCamera")?.Get<Camera>();
}
