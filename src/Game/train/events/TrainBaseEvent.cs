using Plume;

/// <summary>Something on the road or beside it, with the model that shows it.</summary>
public class TrainBaseEvent(TrainBaseEventCA ca) : Product(ca)
{
    protected ResManager? ResManager;
    protected UIManager? _uiManager;
    protected string resPath = "";
    protected IResGCKey? gckey;

    public new TrainBaseEventCA ca => (TrainBaseEventCA)base.ca;

    /// <summary>Holds the model, and stands where the event is.</summary>
    public SceneObject? View { get; protected set; }

    public Animator? Anim { get; protected set; }

    public TrainEventAnimCtrl? AnimCtrl { get; set; }

    public TrainEventState CurrEventState => (TrainEventState)(AnimCtrl?.CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        base.Init();
        ResManager = CBus.Instance.GetManager("ResManager", true) as ResManager;
        _uiManager = CBus.Instance.GetManager("UIManager", true) as UIManager;
        AnimCtrl = new(this);
        AnimCtrl.Init();
        gckey = new GCKeyStruct(this, true);
        OEF.Instance.Add(this, InnerUpdate);
    }

    /// <summary>Shows the model; it is made once.</summary>
    public virtual void LoadRes()
    {
        if (Alive(View))
        {
            View.SetActive(true);
            return;
        }
        View = new SceneObject("model");
        resPath = ca.ModePath;
        var model = Place(MakeModel(resPath, gckey));
        if (ca.isPlay)
            Animate(model);
    }

    public virtual void UnLoadRes()
    {
        if (Alive(View))
            View.SetActive(false);
    }

    public virtual void InnerUpdate() => AnimCtrl?.OnUpdate();

    public virtual SceneObject? GetTran() => View;

    public SceneObject? GetView() => View;

    /// <summary>The model itself.</summary>
    public SceneObject? GetChild() => View?.Child(0);

    public void ChangeState(TrainEventState state)
    {
        if (ca.isPlay)
            AnimCtrl?.ChangeState(state, false);
        else
            Log.Error($"{ca.id}:{state}这个状态不播");
    }

    public override void Destroy()
    {
        if (resPath != "")
            ResManager?.UnloadRes(resPath, true, gckey);
        resPath = "";
        AnimCtrl?.Destroy();
        AnimCtrl = null;
        if (Alive(View))
            View.DestroyNow();
        (View, Anim) = (null, null);
        OEF.Instance.Remove(this);
        if (node is { } listed)
        {
            node = null;
            listed.Remove(false, true);
        }
        base.Destroy();
    }

    protected SceneObject MakeModel(string path, IResGCKey? key) =>
        ResManager?.GetRes<Template>(path, key)?.Instantiate(View) ?? throw new KeyNotFoundException($"There is no template '{path}'.");

    /// <summary>Puts a model into the view, as large as the record says.</summary>
    protected SceneObject Place(SceneObject model)
    {
        model.SetParent(View, keepWorld: false);
        (model.LocalPosition, model.LocalRotation, model.LocalScale, model.Name) = (Vector3.Zero, Quaternion.Identity, Vector3.One, "event");
        var scale = (float)ca.modelScale;
        (View!.LocalRotation, View.LocalScale) = (Quaternion.Identity, new(scale, scale, scale));
        return model;
    }

    protected void Animate(SceneObject model)
    {
        Anim = model.GetOrAdd<Animator>();
        Anim.Enabled = true;
        AnimCtrl?.SetAnimator(Anim);
    }
}
