/// <summary>Slows the fighter and covers it with ice.</summary>
public class FreezeBuff(CABase ca) : AdvBuffBase(ca)
{
    public new FreezeBuffCA ca => (FreezeBuffCA)base.ca;

    public string resPath = "Adv/Effect/Prefabs/material/bing";

    /// <summary>The number of stacks since the last thaw.</summary>
    public int cnt;

    public Material? mat;

    public override void Awake(Character character)
    {
        master = character;
        Cast();
    }

    public override void Start()
    {
        // A fighter that has thawed can be frozen again.
        if (!IsRunning)
            Cast();
    }

    public override void Cast()
    {
        cnt++;
        SetTint(new(0, 0, 1));
        var share = Math.Clamp(1 - cnt * (float)ca.downEvery, 0, 1);
        // Freezing must not make a slow fighter faster.
        master.SetSpeed(MathF.Min(share, master.OwnSpeed));
        SetPace(share);
        Run((float)ca.stillTime);
        if (mat is not null)
            return;
        mat = Partner.ManagerOrNone<ResManager>()?.GetRes<Material>(resPath, this);
        if (mat is not null)
            master.AddMaterial(mat);
    }

    public override void Update()
    {
        if (!IsRunning)
            return;
        time -= Clock.Delta;
        if (time < 0)
            Cancel();
    }

    public override void Cancel()
    {
        base.Cancel();
        SetTint(Color.Black);
        master.ResetSpeed();
        SetPace(1);
        master.RemoveMaterial();
        if (mat is not null)
            Partner.ManagerOrNone<ResManager>()?.UnloadRes(resPath, false, this);
        (mat, cnt) = (null, 0);
    }

    public override SceneObject? GetFX() => MakeEffect();

    private void SetTint(Color color)
    {
        master.norColor = color;
        master.SetColor(color);
    }

    private void SetPace(float pace)
    {
        if (Alive(master.ani))
            master.ani.Speed = pace;
    }
}

/// <summary>Slows a fighter for some seconds.</summary>
public class FreezeBuffCA : AdvBuffCA
{
    [Property("每次降低")] public double downEvery;
    [Obsolete, Property("最大降低")] public double downMax;
    [Property("持续时间")] public double stillTime;
}
