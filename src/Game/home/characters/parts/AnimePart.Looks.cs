using System.Text.Json;

namespace tarn.home;

public partial class AnimePart
{
    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    public void SetSortOrder(int order)
    {
        if (order == curSort)
            return;
        curSort = order;
        if (_animation is not null && !master.IsIn(enCharacterStates.pick))
            _animation.SortingOrder = order;
        if (spriteRenderer is not null)
            spriteRenderer.SortingOrder = order - 1;
    }

    public void SetLayer(int layer)
    {
        if (Alive(model))
            SetLayerOfAll(model, layer);
    }

    /// <summary>A lifted character is drawn in front of everything else.</summary>
    public void SetRenderQueue(int queue) => _animation?.SortingOrder = queue >= Lifted ? InFront : curSort;

    public void SetOutlineColor(Color color, float outlineWidth)
    {
        _outlineWidth = outlineWidth / Engine.Renderer.PixelsPerUnit * 2;
        _animation?.OutlineColor = color;
        SwitchShaderToOutlineSettings(_isOutlined);
    }

    public void SwitchShaderToOutlineSettings(bool enableOutline)
    {
        _isOutlined = enableOutline;
        _animation?.OutlineWidth = enableOutline ? _outlineWidth : 0;
    }

    public void ResetModelPosition()
    {
        if (Alive(model))
            model.LocalPosition = Vector3.Zero;
    }

    public SceneObject? GetTransform() => master.view;

    public float GetPositionZ() => model?.Position.z ?? 0;

    /// <summary>Sorts the figure in a coach by how far back it is: on a seat, further than its cell.</summary>
    internal void Sort()
    {
        if (master.curTile is { } tile && Alive(model))
            SetSortOrder(HomeOrder.Of(tile) - (int)(model.LocalPosition.z / master.Home.CellZ * HomeOrder.Row));
    }

    internal static void SetLayerOfAll(SceneObject thing, int layer)
    {
        thing.Layer = layer;
        foreach (var child in thing.Children)
            SetLayerOfAll(child, layer);
    }

    /// <summary>Replaces the picture in a slot.</summary>
    internal void Put(string slot, string part, Sprite picture)
    {
        if (_animation?.Skeleton is not { } skeleton || skeleton.Data.FindSlot(slot) is not (>= 0 and var index))
            return;
        skeleton.Skin ??= new Skin("custom");
        skeleton.Skin.Set(index, part, picture);
        skeleton.SetPart(slot, part);
    }

    // The text lists pieces by their kind; of each kind the first one is worn.
    private void PutOn(string? pieces)
    {
        if (string.IsNullOrEmpty(pieces) || _animation?.Skeleton is not { } skeleton)
            return;
        var skin = new Skin("custom");
        skin.Add(skeleton.Data.DefaultSkin);
        foreach (var kind in JsonSerializer.Deserialize<OrderedDictionary<string, List<CharacterSkinInfo>>>(pieces, WithFields)!.Values)
            if (ChangeSkinPart.Find(master, kind[0].resPath, kind[0].skinPath) is { } piece)
                skin.Add(piece);
        skeleton.Skin = skin;
    }

    private void AddShadow()
    {
        if (master.ca.shadowResDir == "")
            return;
        shadowResPath = master.ca.shadowResDir;
        shadowModel = new SceneObject("shadowModel", master.view)
        {
            LocalPosition = new(0, 0.01f, 0),
            LocalEulerAngles = new(90, 0, 0),
            LocalScale = new((float)master.ca.shadowScaleX, (float)master.ca.shadowScaleY, 1),
        };
        spriteRenderer = shadowModel.Add<SpriteRenderer>();
        spriteRenderer.Sprite = master.resManager.GetRes<Sprite>(shadowResPath, master);
    }
}
