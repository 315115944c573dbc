namespace tarn.home;

public partial class HomeManager
{
    private const int FoodFurniture = 81300015;

    private Meal? _served;
    private HomeCharacter? _guest, _companion;

    public string FastFoodPath = "Home/Prefabs/LoveBento";
    public string effectPath = "CommonEffect/Particle/Prafabs/Home/home_role_eat/home_role_eat_01";

    private Meal Served => _served ??= new(this);

    public void SetFoodPath(string path) => FastFoodPath = path;

    /// <summary>Stages a meal for one or two at the food cupboard, and points the camera at it.</summary>
    public void SetFastFoodCam(int genderId, int tempId, Action? action)
    {
        // With several cupboards, the one that the player sees.
        if ((GetRoom(GetCamRoomIndex()).GetFurnitureByCaId(FoodFurniture) is [_, ..] here ? here : GetFurnitureByCaId(FoodFurniture)) is not [var cupboard, ..])
            return;
        var place = cupboard.container!.Position;
        if (!Served.Lay(FastFoodPath, effectPath, place))
            return;
        var seats = Served.Table!.Child(0);
        _guest = Served.Seat(genderId, seats?.Child(0));
        if (tempId > 0)
            _companion = Served.Seat(tempId, seats?.Child(1));
        var thing = cam!.Owner;
        (cam.RecordPos, cam.RecordEulerAngles) = (thing.LocalPosition, thing.LocalEulerAngles);
        thing.LocalPosition = thing.LocalPosition with { x = place.x };
        GetRoom(GetCamRoomIndex()).HideAllTip();
        cam.SetFocusMode(true, 0, 0, 0, 0);
    }

    public void PlayGenerAnim(string animName, Action? callback) => _guest?.animePart?.Play(animName, false, callback);

    public void PauseGenerAnim() => _guest?.animePart?.Pause();

    public void PlayTempAnim(string animName) => _companion?.animePart?.Play(animName, true, null);

    public void PauseTempAnim() => _companion?.animePart?.Pause();

    public void ShowEffect(bool isShow) => Served.ShowEffects(isShow);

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
        _guest = _companion = null;
        Served.Clear();
    }
}
