/// <summary>An effect that is seen for some steps, or until it is taken away.</summary>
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
        if (ca.stillTime != -1 && --curTime < 0)
            Recycle();
    }
}

/// <summary>An effect of the arena.</summary>
public class AdvEffectCA : CABase
{
    /// <summary>Steps that it lasts; -1 until its owner recycles it.</summary>
    [Property("持续时长")] public double stillTime;

    [Property("特效路径")] public string modelUrl = "";

    /// <summary>What follows when it ends: a bomb's blast.</summary>
    [WithoutField("附属路径", "model2Url", Enum_System.PropertyType.String)]
    [Reference<AdvEffectFactory>("后续特效")] public FactoryOrder resPath = new();
}
