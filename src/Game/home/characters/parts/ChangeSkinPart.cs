namespace tarn.home;

/// <summary>Puts clothes on a character and takes them off.</summary>
public class ChangeSkinPart : CharacterPart
{
    private Skin? _sourceSkin;

    public override enPart type => enPart.changeSkin;

    private Skeleton? Figure => master.animePart?.Renderer?.Skeleton;

    public override bool OnInit()
    {
        if (Figure is not { } figure)
            return true;
        _sourceSkin = new Skin("custom");
        _sourceSkin.Add(figure.Data.DefaultSkin);
        return true;
    }

    public void TakeOnSkin(string resUrl, string skinName)
    {
        if (resUrl == "" || Figure is not { } figure || Find(master, resUrl, skinName) is not { } piece)
            return;
        _sourceSkin?.Add(piece);
        figure.Skin = _sourceSkin;
    }

    public void TakeOffSkin(string resUrl, string skinName)
    {
        if (resUrl == "" || Figure is not { } figure || Find(master, resUrl, skinName) is not { } piece)
            return;
        _sourceSkin?.Remove(piece);
        figure.Skin = _sourceSkin;
    }

    public override void OnDestroy() => _sourceSkin = null;

    internal static Skin? Find(HomeCharacter holder, string path, string name)
    {
        if (holder.resManager.GetSkeletonData(path, holder) is not { } data)
        {
            Log.Error($"{path}找不到骨骼数据");
            return null;
        }
        if (data.FindSkin(name) is { } skin)
            return skin;
        Log.Error($"{path}找不到名称为{name}皮肤");
        return null;
    }
}
