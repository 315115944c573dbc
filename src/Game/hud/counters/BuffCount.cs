/// <summary>Counts how often one buff has been given: its tag's picture and name, and the number.</summary>
public class BuffCount : CountRow
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    /// <summary>The row's place from the top, from 0 on.</summary>
    public int index;

    private readonly Image _icon;
    private readonly Label _buffName;
    private string _iconPath = "";

    public BuffCount(SceneObject sceneObject, int duration)
        : base(sceneObject, duration, "Img_Back/Group", "Img_Back/Group/RightBox/Nums", sceneObject.Part("Img_Back").GetOrAdd<CanvasGroup>())
    {
        _icon = sceneObject.Part<Image>("Img_Back/Group/LeftBox/Icon/Img_BuffIcon");
        _buffName = sceneObject.Part<Label>("Img_Back/Group/LeftBox/Txt/Txt_BuffName");
    }

    protected override (float Scale, float Seconds) Pulse => (2, 0.133f);

    public void SetParams(int tagId, int index)
    {
        this.index = index;
        if (tagId < -1)
            return;
        Recycle();
        if (Partner.Factory<TagFactory>().GetCA<TagCA>(tagId) is { } tag)
        {
            SetName(tag.tagName);
            _iconPath = tag.icon;
            _icon.Sprite = Resources.GetRes<Sprite>(_iconPath);
        }
        var rect = _sceneObject.Rect!;
        rect.AnchoredPosition = _goPos = new(_goPos.x, -(index * DataManager.Current.battleConfig!.ca.buffCountYInterval));
    }

    public void SetName(string name) => _buffName.Text = name + " x";

    public void AddNum(int num)
    {
        _durationIndex = 0;
        _targetNum += num;
    }

    /// <summary>Releases the picture.</summary>
    public void Recycle()
    {
        if (_iconPath != "")
            Resources.UnloadRes(_iconPath, false, _iconPath);
        _iconPath = "";
    }

    public override void Destroy()
    {
        Recycle();
        base.Destroy();
    }
}
