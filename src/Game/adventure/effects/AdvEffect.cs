/// <summary>A visual effect that lasts for some steps, or until its owner recycles it.</summary>
public class AdvEffect(CABase ca) : Product(ca)
{
    public new AdvEffectCA ca => (AdvEffectCA)base.ca;

    public SceneObject? go_fx;

    /// <summary>Steps that are left.</summary>
    public float curTime;

    public override void InitParams()
    {
        base.InitParams();
        if (!Alive(go_fx))
            go_fx = Arena.Show(ca.modelUrl, this);
        go_fx.SetActive(true);
        curTime = (float)ca.stillTime;
        OEF.Instance.Add(this, Step);
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        if (!Alive(go_fx))
            return;
        // Its parent may be destroyed first.
        go_fx.SetParent(null);
        go_fx.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        go_fx?.Destroy();
        go_fx = null;
    }

    private void Step()
    {
        // Burning ground destroys its own object.
        if (!Alive(go_fx) || ca.stillTime != -1 && --curTime < 0)
            Recycle();
    }
}

/// <summary>An effect of the arena.</summary>
public class AdvEffectCA : CABase
{
    /// <summary>Duration in steps; -1 lasts until the owner recycles it.</summary>
    [Property("持续时长")] public double stillTime;

    [Property("特效路径")] public string modelUrl = "";

    /// <summary>The effect that follows when it ends, such as a bomb's blast.</summary>
    [WithoutField("附属路径", "model2Url", Enum_System.PropertyType.String)]
    [Reference<AdvEffectFactory>("后续特效")] public FactoryOrder resPath = new();
}
