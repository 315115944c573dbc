namespace tarn.home;

/// <summary>Creates, finds and directs the characters in the coaches.</summary>
public partial class HomeCharacterManager : ManagerBase
{
    private static HomeCharacterFactory CharacterRecords => Partner.Factory<HomeCharacterFactory>();
    private static HomeManager Home => Partner.Manager<HomeManager>();
    internal static HomeCharacterManager Current => Partner.Manager<HomeCharacterManager>();

    private static int _idCounter, _spidCounter;

    public static string[] OrderRoleTypeName = ["默认", "最近"];

    private readonly OrderedDictionary<int, HomeCharacter> _roles = [], _spRoles = [], _performRoles = [];
    private readonly OrderedDictionary<string, HomePet> _pets = [];
    private readonly OrderedDictionary<string, HomeCharacter> _passengers = [];
    private readonly List<HomeCharacter> _hideRoles = [];

    /// <summary>How many seats passengers may take, and how many they have taken.</summary>
    public int passengerSitNum, curPassengerSitNum;
    public bool bRecyleAll = true;

    internal IEnumerable<HomeCharacter> Everybody => _roles.Values.Concat(_spRoles.Values).Concat(_pets.Values).Concat(_passengers.Values);

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void Clear()
    {
        (_idCounter, _spidCounter) = (0, 0);
        RecyclePeople();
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
        foreach (var one in Everybody)
        {
            one.isStop = true;
            one.aiPart?.Stop();
            one.movePart?.Stop();
            one.workPart?.WorkOver();
            one.view?.SetActive(false);
        }
    }

    public void ResetAll()
    {
        foreach (var one in Everybody)
        {
            one.isStop = false;
            // The furniture that the character used may be gone.
            one.stateMachine?.GotoState(enCharacterStates.idle, null, true, null);
            one.ResetAIPart();
            one.view?.SetActive(true);
            one.ResetRandomTile();
        }
    }

    public void HideAll()
    {
        var hidden = Everybody.Where(one => one.view is { ActiveSelf: true } || _hideRoles.Contains(one)).ToArray();
        _hideRoles.Clear();
        foreach (var one in hidden)
            Hide(one);
    }

    public void ReShowAll()
    {
        foreach (var one in _hideRoles)
            if (Alive(one.view))
                one.view.SetActive(true);
        _hideRoles.Clear();
    }

    public void ClearPerformRoles() => Recycle(_performRoles);

    public void RemoveCharacter(HomeCharacter character)
    {
        if (Remove(_roles, character) || Remove(_spRoles, character))
            return;
        if (_passengers.FirstOrDefault(entry => entry.Value == character).Key is { } uid)
            _passengers.Remove(uid);
    }

    public void DestroyCharacter(HomeCharacter character)
    {
        RemoveCharacter(character);
        character.isStop = true;
        character.aiPart?.SafeStop();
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
        Recycle(_spRoles);
        Recycle(_pets);
        Recycle(_passengers);
        Recycle(_performRoles);
        _hideRoles.Clear();
        bRecyleAll = true;
    }

    private void Hide(HomeCharacter one)
    {
        one.view?.SetActive(false);
        _hideRoles.Add(one);
    }

    private static void Recycle<TKey, T>(OrderedDictionary<TKey, T> all) where TKey : notnull where T : HomeCharacter
    {
        foreach (var one in all.Values)
            one.Recycle();
        all.Clear();
    }

    private static bool Remove(OrderedDictionary<int, HomeCharacter> all, HomeCharacter one) => all.TryGetValue(one.id, out var found) && found == one && all.Remove(one.id);
}
