namespace tarn.home;

/// <summary>The visible part of a piece of furniture, loaded only while the camera sees it.</summary>
public partial class HomeFurnitureViewPart
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private const int SkinOfPlayer = 90400201;
    private const string StoreLayer = "Store";

    /// <summary>The models in order, then their base.</summary>
    public List<SceneObject> viewList = [];

    /// <summary>The models whose sprites show its state.</summary>
    public List<SceneObject> spriteList = [];
    public HomeFurniture? master;
    public List<BoxCollider> boxColliders = [], baseBoxColliders = [];
    public SceneObject? baseView;
    public bool isLoaded;

    /// <summary>The layer of all its objects; null leaves the models as they are.</summary>
    public string? modelLayer;

    /// <summary>−1 shows all models; another number shows those up to the index after it.</summary>
    public int subViewNum = -1;
    public HomeFurnitureSkinCA? curCA;

    public bool IsLoaded => isLoaded;

    public void Init(HomeFurniture furniture)
    {
        master = furniture;
    }

    public void Load(HomeFurnitureSkinCA ca)
    {
        if (isLoaded)
            return;
        (curCA, isLoaded) = (ca, true);
        var status = Lua.GetFurtureStatusIcon?.Invoke(master!.ca.id) is { Length: > 0 } text ? text.Split(':') : null;
        LoadModels(ModelsOf(ca), status);
        if (status is not null && viewList.Count > 2)
            viewList[2].SetActive(status[0] == "1");
        if (ca.baseResList.Count > 0)
            LoadBase(ca.baseResList);
        master!.SetHeights();
        if (Partner.Manager<HomeManager>().GetRoom(master.roomIdx).IsUntouchable(master))
            master.HideCollider(false);
        master.ReSpawnAllCreature();
        if (modelLayer == StoreLayer)
            SetModelProbeOff();
        if (animationState == -1 && ca.animationList.Count > 0)
            animationState = Lua.GetFurnitureAnimationState?.Invoke(master.ufid) ?? 0;
        PlayAnimationByState(animationState, 1);
        if (master.ufid == "")
            return;
        Lua.RefreshLiveFurniture?.Invoke(master.ufid);
        LoadBeds();
    }

    public void UnloadRes()
    {
        if (!isLoaded)
            return;
        _animators.Clear();
        (curCA, isLoaded) = (null, false);
        foreach (var shown in viewList)
            shown.Destroy();
        RemoveAllCreature();
        boxColliders.Clear();
        baseBoxColliders.Clear();
        spriteList.Clear();
        viewList.Clear();
    }

    public void ChangeSkin(HomeFurnitureSkinCA ca)
    {
        UnloadRes();
        Load(ca);
    }

    public void SetSubViewNum(int number, HomeFurnitureSkinCA ca)
    {
        subViewNum = number;
        ChangeSkin(ca);
    }

    /// <summary>Excludes the models from reflection probes.</summary>
    public void SetModelProbeOff()
    {
        foreach (var renderer in viewList.SelectMany(shown => shown.GetAllBelow<MeshRenderer>(includeInactive: true)))
            renderer.UsesProbes = false;
    }

    public void Destroy()
    {
        UnloadRes();
        animationState = -1;
        if (Alive(baseView))
            baseView.DestroyNow();
        if (Alive(_viewChildCreature))
            _viewChildCreature.Destroy();
    }

    public override string ToString() => $"HomeFurnitureViewPart({master?.ca.DebugName() ?? "【master is missing!】"})";

    // One skin shows the player, and has a model for each gender.
    private List<HomeFurnitureResFVO> ModelsOf(HomeFurnitureSkinCA ca) =>
        ca.id == SkinOfPlayer && ca.resList.Count > 1 ? [ca.resList[Lua.IsMale?.Invoke() == true ? 0 : 1]] : ca.resList;
}
