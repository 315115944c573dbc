namespace tarn.home;

/// <summary>A meal in front of the camera: the table, its guests, and the effects at their mouths.</summary>
internal class Meal(IResGCKey holder)
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static HomeCharacterManager Characters => Partner.Manager<HomeCharacterManager>();

    private readonly List<SceneObject> _effects = new(6);

    /// <summary>The loaded resources, which may differ for the next meal.</summary>
    private string _tablePath = "", _effectPath = "";

    /// <summary>Its first child holds the seats. If there is an effect, each seat's first child is a mouth.</summary>
    public SceneObject? Table { get; private set; }

    /// <summary>Replaces the table, and hides the characters of the home; false without a template.</summary>
    public bool Lay(string table, string effect, Vector3 place)
    {
        Clear();
        if (Resources.GetRes<Template>(table, holder) is not { } template)
            return false;
        (_tablePath, _effectPath) = (table, effect);
        Table = template.Instantiate();
        Table.Position = place;
        Characters.HideAll();
        return true;
    }

    /// <summary>Puts a character on a seat.</summary>
    public HomeCharacter? Seat(int id, SceneObject? seat)
    {
        if (Stand(id, seat) is not { } guest)
            return null;
        if (seat?.Child(0) is { } mouth && Resources.GetRes<Template>(_effectPath, holder)?.Instantiate(mouth) is { } effect)
        {
            AtOrigin(effect);
            effect.SetActive(false);
            _effects.Add(effect);
        }
        return guest;
    }

    /// <summary>Puts a character at a place, without a meal.</summary>
    public static HomeCharacter? Stand(int id, SceneObject? place)
    {
        var character = Characters.CreatePerformCharactor(id);
        if (character?.view is not { } view)
            return character;
        view.SetParent(place, keepWorld: false);
        AtOrigin(view);
        return character;
    }

    public void ShowEffects(bool isShown) => _effects.ForEach(effect => effect.SetActive(isShown));

    /// <summary>Ends the meal; hidden characters stay so until the caller shows them.</summary>
    public void Clear()
    {
        Characters.ClearPerformRoles();
        if (Alive(Table))
            Table.Destroy();
        Table = null;
        _effects.Clear();
        Release(ref _tablePath);
        Release(ref _effectPath);
    }

    internal static void AtOrigin(SceneObject thing) => (thing.LocalPosition, thing.LocalRotation) = (Vector3.Zero, Quaternion.Identity);

    private void Release(ref string path)
    {
        if (path != "")
            Resources.UnloadRes(path, true, holder);
        path = "";
    }
}
