public partial class HomeStationStoreManager
{
    private const string PropAtlas = "Home/Drink/Dorm_Props/Dorm_Props_Atlas";

    private readonly List<HomeCharacter> tempCharactor = [], npcCharactor = [];
    private readonly List<SceneObject> effectList = new(6), foodList = new(3);
    private HomeCharacter? gener_character;

    /// <summary>The table: its seats, the places for food, and perhaps those of the waiters.</summary>
    private SceneObject? spNode;
    private string FastFoodPath = "Home/Prefabs/FastFood";
    private string effectPath = "CommonEffect/Particle/Prafabs/Home/home_role_eat/home_role_eat_01";

    private int RoomLayer => Math.Max(0, Layers.Number(room?.modelLayer ?? ""));

    public void SetFastFoodPath(string? path)
    {
        if (!string.IsNullOrEmpty(path))
            FastFoodPath = path;
    }

    /// <summary>Lets people sit down; the last seat is the captain's.</summary>
    public void CreateRole(int[] role)
    {
        spNode = Resources.GetRes<Template>(FastFoodPath, this)?.Instantiate();
        _characterManager.HideAll();
        if (spNode?.Child(0) is not { } seats)
            return;
        for (var index = 0; index < role.Length; index++)
        {
            if (_characterManager.CreatePerformCharactor(role[index]) is not { } guest)
                continue;
            var isCaptain = HomeFurniture.IsCaptain(role[index]);
            if (isCaptain)
                gener_character = guest;
            else
                tempCharactor.Add(guest);
            Seat(guest, seats.Child(isCaptain ? seats.ChildCount - 1 : Math.Min(index, seats.ChildCount - 2)));
        }
        SetSpecialCamera();
    }

    public void CreatFoodList(int count, string foodPath)
    {
        if (Resources.GetRes<Template>(foodPath, this) is not { } food)
            return;
        for (var index = 0; index < count; index++)
        {
            var made = food.Instantiate(spNode!.Child(1)!.Child(index));
            AtOrigin(made);
            var all = new List<SceneObject>();
            Plume.Extension.FindChild(made, all);
            all.ForEach(thing => thing.Layer = Math.Max(0, Layers.Number(StoreLayer)));
            foodList.Add(made);
        }
    }

    /// <summary>Puts waiters at their places, as far as there are any.</summary>
    public void CreateNPC(int[] role)
    {
        if (spNode?.Child(2) is not { } places)
            return;
        for (var index = 0; index < Math.Min(role.Length, places.ChildCount); index++)
            if (_characterManager.CreatePerformCharactor(role[index]) is { } waiter)
            {
                npcCharactor.Add(waiter);
                Stand(waiter, places.Child(index));
            }
    }

    public void SetRolePickFood(string food)
    {
        foreach (var guest in tempCharactor)
            guest.ChangeSkelAttach(PropAtlas, "handle01", food);
        gener_character?.ChangeSkelAttach(PropAtlas, "handle01", food);
    }

    public void TempCharacterPlay(string ani, bool isLoop, Action? action) => tempCharactor.ForEach(guest => guest.animePart?.Play(ani, isLoop, action));

    public void TempCharacterPause() => tempCharactor.ForEach(guest => guest.animePart?.Pause());

    public void TempCharacterPlaySingle(int index, string ani, bool isLoop, Action? action) => tempCharactor.Get(index - 1)?.animePart?.Play(ani, isLoop, action);

    public void TempCharacterPauseSingle(int index) => tempCharactor.Get(index - 1)?.animePart?.Pause();

    public void NpcCharacterPlaySingle(int index, string ani, bool isLoop, Action? action) => npcCharactor.Get(index - 1)?.animePart?.Play(ani, isLoop, action);

    public void NpcCharacterPauseSingle(int index) => npcCharactor.Get(index - 1)?.animePart?.Pause();

    public void NpcCharacterPause() => npcCharactor.ForEach(waiter => waiter.animePart?.Pause());

    public void PlayGenerAni(string ani, bool isLoop, Action? action) => gener_character?.animePart?.Play(ani, isLoop, action);

    public void PauseGenerAni() => gener_character?.animePart?.Pause();

    public void ShowEffect(bool isShow) => effectList.ForEach(effect => effect.SetActive(isShow));

    public void AfterStorePlay()
    {
        _characterManager.ReShowAll();
        ClearRole();
        SetDefaultCamera();
    }

    public void ClearRole()
    {
        gener_character = null;
        tempCharactor.Clear();
        npcCharactor.Clear();
        _characterManager.ClearPerformRoles();
        if (Alive(spNode))
        {
            Resources.UnloadRes(FastFoodPath, true, this);
            spNode.Destroy();
        }
        spNode = null;
        Resources.UnloadRes(effectPath, true, this);
        effectList.Clear();
        foodList.Clear();
    }

    private void Seat(HomeCharacter guest, SceneObject? seat)
    {
        Stand(guest, seat);
        if (seat?.Child(0) is not { } mouth || Resources.GetRes<Template>(effectPath, this)?.Instantiate(mouth) is not { } effect)
            return;
        AtOrigin(effect);
        effect.SetActive(false);
        effectList.Add(effect);
    }

    private void Stand(HomeCharacter who, SceneObject? place)
    {
        who.SetLayer(RoomLayer);
        if (who.view is not { } view)
            return;
        view.SetParent(place, keepWorld: false);
        AtOrigin(view);
    }

    private static void AtOrigin(SceneObject thing) => (thing.LocalPosition, thing.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
}
