namespace tarn.home;

/// <summary>One part of a character in the coaches, such as its animation, movement, work or speech.</summary>
public abstract class CharacterPart
{
    protected HomeCharacter _master = null!;

    public HomeCharacter master => _master;

    public abstract enPart type { get; }

    public bool Init(HomeCharacter parent)
    {
        _master = parent;
        return OnInit();
    }

    public virtual void OnCreate(SceneObject view) { }

    public virtual bool OnInit() => true;

    /// <summary>Runs when all parts are ready.</summary>
    public virtual void OnPostInit() { }

    public virtual void OnDestroy() { }

    public virtual void OnClear() { }

    public virtual void OnUpdate() { }

    public virtual void OnSyncProps(List<int> props) { }

    public virtual void OnPreLoad() { }

    public override string ToString() => $"{_master}/{type}";
}
