namespace tarn.home;

/// <summary>Puts pieces of clothing on and takes them off.</summary>
public class ChangeSkinPart : CharacterPart
{
    private Skin? sourceSkin;

    public override enPart type => enPart.changeSkin;

    private Skeleton? Figure => master.animePart?.Renderer?.Skeleton;

    public override bool OnInit()
    {
        if (Figure is not { } figure)
            return true;
        sourceSkin = new Skin("custom");
        sourceSkin.Add(figure.Data.DefaultSkin);
        return true;
    }

    public void TakeOnSkin(string resUrl, string skinName)
    {
        if (resUrl == "" || Figure is not { } figure || Find(master, resUrl, skinName) is not { } piece)
            return;
        sourceSkin?.Add(piece);
        figure.Skin = sourceSkin;
    }

    public void TakeOffSkin(string resUrl, string skinName)
    {
        if (resUrl == "" || Figure is not { } figure || Find(master, resUrl, skinName) is not { } piece)
            return;
        sourceSkin?.Remove(piece);
        figure.Skin = sourceSkin;
    }

    public override void OnDestroy() => sourceSkin = null;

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
