namespace Stages;

/// <summary>A place seen through a shock wave that runs again and again, with a whirl that twists what lies behind it.</summary>
public sealed class EffectsStage : Stage
{
    private ShaderValues wave = null!;
    private SpriteRenderer whirl = null!;

    protected override void OnCreated()
    {
        var camera = AddFlatCamera();
        Places.Add("harbour_lit");
        AddPicture("train/coach_mail", 300, 560, 15, 0.5f);
        AddPicture("train/engine", 706, 502, 15, 0.5f);
        var effect = camera.Owner.Add<ImageEffect>();
        effect.Material = new("ShockWave");
        effect.Pass = 0;
        wave = effect.Material.Values;
        wave.Set("_WaveParams", new Vector4(10, 0.8f, 0.1f, 0));
        wave.Set("_Force", 40);
        wave.Set("_Shape", 1);
        wave.Set("_Centre", new Vector4(0.72f, 0.45f, 0, 1));
        whirl = new SceneObject("Whirl") { LocalPosition = At(560, 560) }.Add<SpriteRenderer>();
        whirl.SortingOrder = 30;
        whirl.Sprite = new(new(1, 1, [255, 255, 255, 255]));
        whirl.Size = new(5, 5);
        whirl.Material = new("Twirl");
        whirl.Values.Set("_TwrilStrength", 80);
        AddPanel($"<Object name='All' rect='center 1920 1080'>{Plate("A whirl", 430)}{Plate("A shock wave", 1250)}</Object>");
    }

    protected override void OnFrame()
    {
        wave.Set("_DeltaTime", (float)(Clock.Now * 0.6 % 1));
        whirl.Values.Set("_RotationAmount", -(float)Clock.Now * 3);
    }

    private static string Plate(string name, int x) => $"""
        <Object name="Plate" rect="left bottom {x} 70 260 56">
          <Image sprite="ui/panel_plain" kind="Sliced" />
          <Object name="Text" rect="fill 0 8 0 0"><Label text="{name}" size="22" align="Middle" color="#fff4d6" /></Object>
        </Object>
        """;
}
