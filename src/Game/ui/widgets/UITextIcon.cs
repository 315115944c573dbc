namespace Plume;

/// <summary>A text with small pictures ("TextIcon"), cut from the sheet of its material.</summary>
public class UITextIcon : UIBase
{
    public string materialPath = "";

    /// <summary>Has the table of icons.</summary>
    public DataManager? dataManager;

    private string _currentMaterialPath = "";
    private TextIcon? m_TextIcon;

    public TextIcon? TextIcon { get { Init(); return m_TextIcon; } }

    protected override void InitPrivate()
    {
        dataManager = Partner.Manager<DataManager>();
        _currentMaterialPath = "";
        m_TextIcon = Owner.Get<TextIcon>();
        base.InitPrivate();
    }

    protected override void OnDestroyed()
    {
        dataManager = null;
        m_TextIcon = null;
        base.OnDestroyed();
    }

    public void SetMaterial(string path)
    {
        if (m_TextIcon is null || path == _currentMaterialPath || _resManager is null)
            return;
        m_TextIcon.Material = LoadWidgetRes<Material>(path);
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
