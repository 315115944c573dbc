public partial class HomeStationStoreManager
{
    private const string PropAtlas = "Home/Drink/Dorm_Props/Dorm_Props_Atlas";

    private readonly List<HomeCharacter> _guests = [], _waiters = [];
    private readonly List<string> _foodPaths = [];
    private HomeCharacter? _captain;
    private Meal? _served;
    private string _fastFoodPath = "Home/Prefabs/FastFood";
    private string _effectPath = "CommonEffect/Particle/Prafabs/Home/home_role_eat/home_role_eat_01";

    /// <summary>Its table has the seats, the places for food, and optionally those of the waiters.</summary>
    private Meal Served => _served ??= new(this);

    private int RoomLayer => Math.Max(0, Layers.Number(_room?.modelLayer ?? ""));

    public void SetFastFoodPath(string? path)
    {
        if (!string.IsNullOrEmpty(path))
            _fastFoodPath = path;
    }

    /// <summary>Seats the guests; the last seat is the captain's.</summary>
    public void CreateRole(int[] role)
    {
        ClearRole();
        if (!Served.Lay(_fastFoodPath, _effectPath, Vector3.Zero) || Served.Table!.Child(0) is not { } seats)
            return;
        for (var index = 0; index < role.Length; index++)
        {
            var isCaptain = HomeFurniture.IsCaptain(role[index]);
            if (Served.Seat(role[index], seats.Child(isCaptain ? seats.ChildCount - 1 : Math.Min(index, seats.ChildCount - 2))) is not { } guest)
                continue;
            guest.SetLayer(RoomLayer);
            if (isCaptain)
                _captain = guest;
            else
                _guests.Add(guest);
        }
        SetSpecialCamera();
    }

    public void CreatFoodList(int count, string foodPath)
    {
        if (Served.Table?.Child(1) is not { } places || Resources.GetRes<Template>(foodPath, this) is not { } food)
            return;
        _foodPaths.Add(foodPath);
        for (var index = 0; index < count; index++)
        {
            var made = food.Instantiate(places.Child(index));
            Meal.AtOrigin(made);
            AnimePart.SetLayerOfAll(made, Math.Max(0, Layers.Number(StoreLayer)));
        }
    }

    /// <summary>Puts waiters at their places, as far as there are any.</summary>
    public void CreateNPC(int[] role)
    {
        if (Served.Table?.Child(2) is not { } places)
            return;
        for (var index = 0; index < Math.Min(role.Length, places.ChildCount); index++)
            if (Meal.Stand(role[index], places.Child(index)) is { } waiter)
            {
                waiter.SetLayer(RoomLayer);
                _waiters.Add(waiter);
            }
    }

    public void SetRolePickFood(string food)
    {
        foreach (var guest in _guests)
            guest.ChangeSkelAttach(PropAtlas, "handle01", food);
        _captain?.ChangeSkelAttach(PropAtlas, "handle01", food);
    }

    public void TempCharacterPlay(string animation, bool isLoop, Action? action) =>
        _guests.ForEach(guest => guest.animePart?.Play(animation, isLoop, action));

    public void TempCharacterPause() => _guests.ForEach(guest => guest.animePart?.Pause());

    public void TempCharacterPlaySingle(int index, string animation, bool isLoop, Action? action) =>
        _guests.Get(index - 1)?.animePart?.Play(animation, isLoop, action);

    public void TempCharacterPauseSingle(int index) => _guests.Get(index - 1)?.animePart?.Pause();

    public void NpcCharacterPlaySingle(int index, string animation, bool isLoop, Action? action) =>
        _waiters.Get(index - 1)?.animePart?.Play(animation, isLoop, action);

    public void NpcCharacterPauseSingle(int index) => _waiters.Get(index - 1)?.animePart?.Pause();

    public void NpcCharacterPause() => _waiters.ForEach(waiter => waiter.animePart?.Pause());

    public void PlayGenerAni(string animation, bool isLoop, Action? action) => _captain?.animePart?.Play(animation, isLoop, action);

    public void PauseGenerAni() => _captain?.animePart?.Pause();

    public void ShowEffect(bool isShow) => Served.ShowEffects(isShow);

    public void AfterStorePlay()
    {
        Characters.ReShowAll();
        ClearRole();
        SetDefaultCamera();
    }

    public void ClearRole()
    {
        _captain = null;
        _guests.Clear();
        _waiters.Clear();
        Served.Clear();
        foreach (var path in _foodPaths)
            Resources.UnloadRes(path, true, this);
        _foodPaths.Clear();
    }
}
