/// <summary>Thickens the fog on its object for as long as the train's head lamp isn't turned up.</summary>
public class FogBank : Component
{
    private const float TimeToThicken = 3.5f;
    private const float TimeToClear = 1.4f;

    private Color _thickest;
    private float _thickness;

    protected override void OnCreated() => _thickest = Owner.Get<SpriteRenderer>()?.Color ?? default;

    protected override void OnAfterFrame()
    {
        if (Owner.Get<SpriteRenderer>() is not { } fog)
            return;
        var lamp = Partner.Manager<TrainManager>().InternalTrainManager?.GoLightingEffect;
        _thickness = Math.Clamp(_thickness + (Alive(lamp) && lamp.ActiveSelf ? -Clock.Delta / TimeToClear : Clock.Delta / TimeToThicken), 0, 1);
        fog.Color = _thickest with { a = _thickest.a * _thickness };
    }
}
