namespace tarn.home;

public partial class HomeFurnitureViewPart
{
    private void LoadModels(List<HomeFurnitureResFVO> models, string[]? status)
    {
        for (var index = 0; index < models.Count && (subViewNum == -1 || index - 1 <= subViewNum); index++)
        {
            if (Make(models[index]) is not { } made)
                continue;
            if (made.Get<Animator>() is { } animator)
                _animators.Add(animator);
            if (master!.ca.autoAddCollider && (CalcBoxCollider(made) || models[index].uiSprite))
                MakeTouchable(made, models[index].uiSprite, status);
            viewList.Add(made);
            Place(made, master.view!, models[index]);
        }
    }

    private void LoadBase(List<HomeFurnitureResFVO> models)
    {
        baseView = new SceneObject("BaseView", master!.container);
        viewList.Add(baseView);
        foreach (var model in models)
        {
            if (Make(model) is not { } made)
                continue;
            if (master.ca.autoAddCollider && CalcBoxCollider(made))
            {
                var touch = made.Add<TouchHandler>();
                (touch.data, touch.clickDownAction, touch.clickUpAction) = (master, master.ClickDownAction, master.ClickUpAction);
                baseBoxColliders.Add(made.Get<BoxCollider>()!);
            }
            Place(made, baseView, model);
        }
    }

    /// <summary>Fits a collider and a hit box around a model; false if it has nothing visible.</summary>
    public bool CalcBoxCollider(SceneObject go)
    {
        if (FurnitureMeasure.Measure(go) is not { } size)
            return false;
        var box = go.GetOrAdd<BoxCollider>();
        // A wide picture reaches into the tank beside it, where it must not stop the fish.
        (box.Centre, box.Size, box.IsTrigger) = (size.Centre, size.Size, true);
        var hitBox = go.GetOrAdd<HitBox>();
        // Walls and floors come after all that is on them.
        if (HomeFurniture.IsCovering(master!.ca.type.id))
            (hitBox.Centre, hitBox.Size) = (size.Centre, size.Size);
        return true;
    }

    private SceneObject? Make(HomeFurnitureResFVO model)
    {
        if (Resources.GetRes<Template>(model.resPath, master) is not { } template)
            return null;
        var made = template.Instantiate(master!.container);
        foreach (var picture in made.GetAllBelow<SpriteRenderer>(includeInactive: true))
            if (picture.Get<Plume.UISprite>() is { } named)
                picture.Sprite = LoadPicture(named.resPath);
        // A room that is shown alone has a number instead of a name.
        var layer = !string.IsNullOrEmpty(modelLayer) ? Layers.Number(modelLayer)
            : Partner.Manager<HomeManager>().GetRoom(master.roomIdx).layer is > 0 and var own ? own : -1;
        if (layer >= 0)
        {
            var all = new List<SceneObject>();
            Plume.Extension.FindChild(made, all);
            all.ForEach(thing => thing.Layer = layer);
        }
        return made;
    }

    private void MakeTouchable(SceneObject made, bool isState, string[]? status)
    {
        var touch = made.GetOrAdd<TouchHandler>();
        touch.data = master;
        (touch.clickDownAction, touch.clickUpAction) = (master!.ClickDownAction, master.ClickUpAction);
        (touch.enterAction, touch.exitAction) = (master.OnPointerEnterAction, master.OnPointerExitAction);
        var box = made.GetOrAdd<BoxCollider>();
        if (!isState)
        {
            boxColliders.Add(box);
            return;
        }
        spriteList.Add(made);
        var own = made.GetOrAdd<SpriteRenderer>();
        var inner = made.Child(0)?.GetOrAdd<SpriteRenderer>();
        if (status is not { Length: > 2 })
            return;
        own.Sprite = LoadPicture(status[2]);
        if (inner is not null)
            inner.Sprite = LoadPicture(status[1]);
    }

    /// <summary>Lets a touch on a bed send its guest to sleep.</summary>
    private void LoadBeds()
    {
        for (var index = 1; master!.PartOf(index) is { } part; index++)
        {
            if (part.Child(0)?.Find("ToolBubble") is null || part.Get<TouchHandler>() is not { } touch)
                continue;
            touch.frameIndex = index;
            touch.clickUpAction = _ =>
            {
                if (Partner.Manager<HomeManager>().homeMode != HomeMode.DesignMode)
                    Lua.GotoSleep?.Invoke(master.ufid, touch.frameIndex);
            };
        }
    }

    private static void Place(SceneObject made, SceneObject parent, HomeFurnitureResFVO model)
    {
        made.SetParent(parent, keepWorld: false);
        made.LocalPosition = new((float)model.offsetX, (float)model.offsetY, (float)model.offsetZ);
    }

    private Sprite? LoadPicture(string path) => Resources.GetRes<Sprite>(path, master);
}
