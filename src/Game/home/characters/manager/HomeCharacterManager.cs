namespace tarn.home;

/// <summary>Creates, finds and directs the characters in the coaches.</summary>
public partial class HomeCharacterManager : ManagerBase
{
    private static HomeCharacterFactory CharacterRecords => Partner.Factory<HomeCharacterFactory>();
    private static HomeManager Home => Partner.Manager<HomeManager>();
    internal static HomeCharacterManager Current => Partner.Manager<HomeCharacterManager>();

    private static int _idCounter, _specialIdCounter;

    public static string[] OrderRoleTypeName = ["默认", "最近"];

    private readonly OrderedDictionary<int, HomeCharacter> _roles = [], _specialRoles = [], _performRoles = [];
    private readonly OrderedDictionary<string, HomePet> _pets = [];
    private readonly OrderedDictionary<string, HomeCharacter> _passengers = [];
    private readonly List<HomeCharacter> _hiddenRoles = [];

    /// <summary>How many seats passengers may take, and how many they have taken.</summary>
    public int passengerSitNum, curPassengerSitNum;
    public bool bRecyleAll = true;

    internal IEnumerable<HomeCharacter> Everybody => _roles.Values.Concat(_specialRoles.Values).Concat(_pets.Values).Concat(_passengers.Values);

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void Clear()
    {
        (_idCounter, _specialIdCounter) = (0, 0);
        RecyclePeople();
        RecycleChangeSkinCharacter();
        base.Clear();
    }

    public void RecycleAll()
    {
        RecyclePeople();
        if (Simple.BehaviorTree.BehaviorTreeMgr.IsExist)
            Home.behaviorTreeMgr?.Clear();
    }

    public void StopAll()
    {
        foreach (var character in Everybody)
        {
            character.isStop = true;
            character.Begin();
            character.view?.SetActive(false);
        }
    }

    public void ResetAll()
    {
        foreach (var character in Everybody)
        {
            character.isStop = false;
            character.ResetAIPart();
            character.view?.SetActive(true);
            character.ResetRandomTile();
        }
    }

    public void HideAll()
    {
        var hidden = Everybody.Where(character => character.view is { ActiveSelf: true } || _hiddenRoles.Contains(character)).ToArray();
        _hiddenRoles.Clear();
        foreach (var character in hidden)
            Hide(character);
    }

    public void ReShowAll()
    {
        foreach (var character in _hiddenRoles)
            if (Alive(character.view))
                character.view.SetActive(true);
        _hiddenRoles.Clear();
    }

    public void ClearPerformRoles() => Recycle(_performRoles);

    public void RemoveCharacter(HomeCharacter character)
    {
        if (Remove(_roles, character) || Remove(_specialRoles, character))
            return;
        if (_passengers.FirstOrDefault(entry => entry.Value == character).Key is { } uid)
            _passengers.Remove(uid);
    }

    public void DestroyCharacter(HomeCharacter character)
    {
        RemoveCharacter(character);
        character.isStop = true;
        character.Begin();
        character.view?.SetActive(false);
        character.curTile = null;
    }

    public void RecyclePet(string u_pet)
    {
        if (_pets.Remove(u_pet, out var pet))
            pet.Recycle();
    }

    private void RecyclePeople()
    {
        Recycle(_roles);
        Recycle(_specialRoles);
        Recycle(_pets);
        Recycle(_passengers);
        Recycle(_performRoles);
        _hiddenRoles.Clear();
        bRecyleAll = true;
    }

    private void Hide(HomeCharacter character)
    {
        character.view?.SetActive(false);
        _hiddenRoles.Add(character);
    }

    private static void Recycle<TKey, T>(OrderedDictionary<TKey, T> all) where TKey : notnull where T : HomeCharacter
    {
        foreach (var character in all.Values)
            character.Recycle();
        all.Clear();
    }

    private static bool Remove(OrderedDictionary<int, HomeCharacter> all, HomeCharacter character) =>
        all.TryGetValue(character.id, out var found) && found == character && all.Remove(character.id);
}
