namespace Plume;

/// <summary>A text with icons ("TextIcon") from the sheet in its material.</summary>
public class UITextIcon : UIBase
{
    public string materialPath = "";

    /// <summary>Has the table of icons.</summary>
    public DataManager? dataManager;

    private string _currentMaterialPath = "";
    private TextIcon? _textIcon;

    public TextIcon? TextIcon { get { Init(); return _textIcon; } }

    protected override void InitPrivate()
    {
        dataManager = Partner.Manager<DataManager>();
        _currentMaterialPath = "";
        _textIcon = Owner.Get<TextIcon>();
        base.InitPrivate();
    }

    protected override void OnDestroyed()
    {
        dataManager = null;
        _textIcon = null;
        base.OnDestroyed();
    }

    public void SetMaterial(string path)
    {
        if (_textIcon is null || path == _currentMaterialPath || _resManager is null)
            return;
        _textIcon.Material = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    public void SetText(string? text) => TextIcon!.Text = (text ?? "").Replace("\\n", "\n");

    public override void LoadDefaultRes()
    {
        SetMaterial(materialPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes() => SetMaterial("");
}
