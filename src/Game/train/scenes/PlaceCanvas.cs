/// <summary>Makes the main scene's camera draw the canvas of a place behind the main panel.</summary>
public class PlaceCanvas : Component
{
    protected override void OnEnabled() => Owner.Get<Canvas>()!.Camera = World.Find("EnvCamera")?.Get<Camera>();
}
