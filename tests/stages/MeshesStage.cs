namespace Stages;

/// <summary>A toy train runs through a foggy wood: lit meshes with shadows, lamps that move, pictures and texts between them, and mist in which they stand.</summary>
public sealed class MeshesStage : Stage
{
    private Camera _camera = null!;

    protected override void OnCreated()
    {
        _camera = AddCamera(default);
        _camera.FieldOfView = 32;
        _camera.Owner.Add<DepthTexureManager>();
        Owner.Add<ToyLand>();
        AddMist();
    }

    private static void AddMist()
    {
        var mist = new Material("Mist");
        mist.Values.Set("_Near", 0.3f);
        mist.Values.Set("_Thickness", 2);
        for (var index = 0; index < 7; index++)
        {
            var bank = new SceneObject("Mist") { Position = new(index * 4.5f - 13, 0.6f, 5 - index % 3 * 2.5f), LocalScale = new(9, 2.6f, 1) }.Add<SpriteRenderer>();
            (bank.Sprite, bank.Material, bank.Color) = (Pictures.Find("effects/smoke"), mist, Color.FromBits(0xc4ccd6b0));
        }
    }

    protected override void OnFrame()
    {
        var turn = MathF.Sin((float)Clock.Now * 0.12f) * 0.35f;
        _camera.Owner.Position = new(MathF.Sin(turn) * 17, 6.2f, -MathF.Cos(turn) * 17);
        _camera.Owner.LookAt(new(0, 0.7f, 0));
    }
}
