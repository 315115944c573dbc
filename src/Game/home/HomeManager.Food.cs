namespace tarn.home;

public partial class HomeManager
{
    private const int FoodFurniture = 81300015;

    private readonly List<SceneObject> effectList = new(2);
    private SceneObject? spNode;
    private HomeCharacter? gener_character, temp_character;

    public string FastFoodPath = "Home/Prefabs/LoveBento";
    public string effectPath = "CommonEffect/Particle/Prafabs/Home/home_role_eat/home_role_eat_01";

    private ResManager Resources => Partner.Manager<ResManager>();

    public void SetFoodPath(string path) => FastFoodPath = path;

    /// <summary>Stages a meal for one or two at the food cupboard and looks at it.</summary>
    public void SetFastFoodCam(int genderId, int tempId, Action? action)
    {
        if (GetFurnitureByCaId(FoodFurniture) is not [var cupboard, ..] || Resources.GetRes<Template>(FastFoodPath, this) is not { } stage)
            return;
        Characters.HideAll();
        var place = cupboard.container!.Position;
        spNode = stage.Instantiate();
        spNode.Position = place;
        gener_character = Seat(genderId, 0);
        if (tempId > 0)
            temp_character = Seat(tempId, 1);
        var thing = cam!.Owner;
        (cam.RecordPos, cam.RecordEulerAngles) = (thing.LocalPosition, thing.LocalEulerAngles);
        thing.LocalPosition = thing.LocalPosition with { x = place.x };
        GetRoom(GetCamRoomIndex()).HideAllTip();
        cam.SetFocusMode(true, 0, 0, 0, 0);
    }

    public void PlayGenerAnim(string animName, Action? act) => gener_character?.animePart?.Play(animName, false, act);

    public void PauseGenerAnim() => gener_character?.animePart?.Pause();

    public void PlayTempAnim(string animName) => temp_character?.animePart?.Play(animName, true, null);

    public void PauseTempAnim() => temp_character?.animePart?.Pause();

    public void ShowEffect(bool isShow) => effectList.ForEach(effect => effect.SetActive(isShow));

    public void ReSetFoodCam()
    {
        Characters.ReShowAll();
        var room = GetRoom(GetCamRoomIndex());
        room.ReShowAllHide();
        room.ShowAllTip();
        (cam!.Owner.LocalPosition, cam.Owner.LocalEulerAngles) = (cam.RecordPos, cam.RecordEulerAngles);
        cam.SetFocusMode(false, 0, 0, 0, 0);
    }

    public void ClearRole()
    {
        gener_character = temp_character = null;
        Characters.ClearPerformRoles();
        if (Alive(spNode))
        {
            Resources.UnloadRes(FastFoodPath, true, this);
            spNode.Destroy();
        }
        spNode = null;
        Resources.UnloadRes(effectPath, true, this);
        effectList.Clear();
    }

    private HomeCharacter? Seat(int id, int seat)
    {
        var anchor = spNode!.Child(0)?.Child(seat);
        var guest = Characters.CreatePerformCharactor(id);
        guest?.view?.SetParent(anchor, keepWorld: false);
        if (guest?.view is { } view)
            (view.LocalPosition, view.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        if (anchor?.Child(0) is { } mouth && Resources.GetRes<Template>(effectPath, this)?.Instantiate(mouth) is { } effect)
        {
            (effect.LocalPosition, effect.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
            effect.SetActive(false);
            effectList.Add(effect);
        }
        return guest;
    }
}
