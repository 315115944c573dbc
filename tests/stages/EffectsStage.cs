namespace Stages;

/// <summary>A place seen through a shock wave that runs again and again, with a whirl that twists what lies behind it.</summary>
public sealed class EffectsStage : Stage
{
    private ShaderValues _wave = null!;
    private SpriteRenderer _whirl = null!;

    protected override void OnCreated()
    {
        var camera = AddFlatCamera();
        Places.Add("harbour_lit");
        AddPicture("train/coach_mail", 300, 560, 15, 0.5f);
        AddPicture("train/engine", 706, 502, 15, 0.5f);
        var effect = camera.Owner.Add<ImageEffect>();
        effect.Material = new("ShockWave");
        effect.Pass = 0;
        _wave = effect.Material.Values;
        _wave.Set("_WaveParams", new Vector4(10, 0.8f, 0.1f, 0));
        _wave.Set("_Force", 40);
        _wave.Set("_Shape", 1);
        _wave.Set("_Centre", new Vector4(0.72f, 0.45f, 0, 1));
        _whirl = new SceneObject("Whirl") { LocalPosition = At(560, 560) }.Add<SpriteRenderer>();
        _whirl.SortingOrder = 30;
        _whirl.Sprite = new(new(1, 1, [255, 255, 255, 255]));
        _whirl.Size = new(5, 5);
        _whirl.Material = new("Twirl");
        _whirl.Values.Set("_TwrilStrength", 80);
        AddPanel($"<Object name='All' rect='center 1920 1080'>{Plate("A whirl", 430)}{Plate("A shock wave", 1250)}</Object>");
    }

    protected override void OnFrame()
    {
        _wave.Set("_DeltaTime", (float)(Clock.Now * 0.6 % 1));
        _whirl.Values.Set("_RotationAmount", -(float)Clock.Now * 3);
    }

    private static string Plate(string name, int x) => $"""
        <Object name="Plate" rect="left bottom {x} 70 260 56">
          <Image sprite="ui/panel_plain" kind="Sliced" />
          <Object name="Text" rect="fill 0 8 0 0"><Label text="{name}" size="22" align="Middle" color="#fff4d6" /></Object>
        </Object>
        """;
}
