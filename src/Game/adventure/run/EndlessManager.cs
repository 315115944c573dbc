/// <summary>The root of the arena: it sets up a run, and counts experience and levels.</summary>
public partial class EndlessManager : SceneBase
{
    private const int Settings = 99900025;

    public static EndlessManager? Inst;

    public LuaManager luaManager = null!;
    public UIManager _uiManager = null!;
    public int lv;

    /// <summary>The experience that the next level takes.</summary>
    public int expMax;

    /// <summary>The experience gathered for the next level.</summary>
    public int cur;

    public CameraShaker? cameraShaker;

    /// <summary>The offer of skills at each new level.</summary>
    public RandomSkillManager? randomSkill;

    /// <summary>How many things of each type the player has found.</summary>
    public int[] found = new int[3];

    public int cnt;
    public int cntMax = 10;
    public Adv.MapCreator? mapCreator;

    /// <summary>The parent of everything walkable.</summary>
    public SceneObject? sourceTag;

    public Adv.GameManager? gameManager;
    public PlayerDataManager? dataManager;

    public override void SceneAwake()
    {
        sceneName = "endless";
        Layers.Name(9, "Enemy");
        Layers.Name(20, "Nav");
    }

    public override void Init()
    {
        base.Init();
        (Inst, _defaultPanel) = (this, "UI/Adv/AdvMain");
        luaManager = Partner.Manager<LuaManager>();
        _uiManager = Partner.Manager<UIManager>();
        dataManager!.Init();
        mapCreator!.Init();
        InitMap();
        gameManager!.Init();
        gameManager.mapCreator = mapCreator;
        mapCreator.ground = sourceTag;
        GetExp(0);
        SetCamera();
        luaManager.AdvStageStep!(0);
    }

    public override void Destory()
    {
        base.Destory();
        End();
    }

    /// <summary>Closes the arena: its instances are null from now on.</summary>
    public void End()
    {
        randomSkill?.Owner.SetActive(false);
        (Inst, PlayerDataManager.Inst, Adv.GameManager.Inst) = (null, null, null);
    }

    public void InitMap() => mapCreator!.LoadMap(Preferences.GetText("MapName", "Test1"));

    /// <summary>Adds experience. Any surplus over the current level is lost.</summary>
    public void GetExp(int exp)
    {
        // In a level that is won, there is nobody left to learn for.
        if (gameManager?.c_player?.levelManager is { isRunOver: true } or { isOver: true })
            return;
        cur = Math.Clamp(cur + exp, 0, expMax);
        ShowExp();
        if (cur == expMax)
            LevelUp();
    }

    public void LevelUp()
    {
        // Opened first, because the offer reads the old level.
        randomSkill?.Owner.SetActive(true);
        lv++;
        cur = 0;
        expMax = lv * 10;
        cntMax = lv * 10;
        dataManager!.level = lv;
        ShowExp();
    }

    /// <summary>Tells the screens what the player has found.</summary>
    public void TakeRes(int type, int count)
    {
        if (type >= 0 && type < found.Length)
            found[type] += count;
        luaManager.AdvResourceGet!(type);
    }

    public void GameOver() => luaManager.AdvGameOver!(0);

    public bool CheckMax() => cnt < cntMax;

    private void SetCamera()
    {
        var ca = Partner.Factory<ConfigFactory>().GetCA<AdvConfigCA>(Settings)!;
        if (Alive(cameraShaker))
            (cameraShaker.shakeLevel, cameraShaker.shakeTime, cameraShaker.shakeFps) = ((float)ca.advCamShakeLevel, (float)ca.advCamSkakeTime, (float)ca.advCamSkakeFps);
        if (gameManager!.cameraControl is { } follower)
        {
            var (height, offset) = ((float)ca.advCameraHeigh, (float)ca.advOffset);
            (follower.offset, follower.speed) = (new(offset - height, height, height - offset), (float)ca.advFollow);
            // The first offer of skills stops the clock, and the camera wouldn't reach the player until it is over.
            if (follower.player is { } player)
                follower.Owner.Position = player.Position + follower.offset;
        }
        if (World.Find("Camera")?.Get<Camera>() is { } camera)
            camera.OrthographicSize = (float)ca.advPointOfView;
    }
}
