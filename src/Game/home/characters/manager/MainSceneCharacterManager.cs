namespace tarn.home;

/// <summary>The passengers and bystanders on the main screen.</summary>
public class MainSceneCharacterManager : ManagerBase
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    public const string Layer = "Default";
    private const int MostPassengers = 10;

    /// <summary>How far two characters who face each other stand from the place between them.</summary>
    private const float Beside = 2.6f;

    private static readonly Vector3[] PassengerPositions =
        [new(5, 0, -5), new(15, 0, 0), new(1, 0, -10), new(-8, 0, -5), new(0, 0, 0), new(-12, 0, -5), new(13, 0, -10), new(-5, 0, 0), new(12, 0, 0), new(-6, 0, 0)];
    private static readonly float[] PosZDelta = [0.5f, -1, 1, -0.5f];

    // Positions of bystanders, for each of the behaviours below.
    private static readonly Vector3[][] BystanderPositions =
    [
        [new(5, 0, -12), new(-5, 0, -12), new(-9, 0, -11.2f)],
        [new(5, 0, -11.5f), new(-5, 0, -11.5f), new(-5, 0, -7.2f)],
        [new(6, 0, -7.5f), new(-6, 0, -8.2f), new(-5, 0, -8.5f)],
        [new(6, 0, -11.1f), new(0, 0, -6.7f), new(-11, 0, -8)],
        [new(-18, 0, 2), new(-5, 0, 2), new(5, 0, 2)],
    ];
    private static readonly string[] Behaviours = ["trainNpcTalk", "trainNpcRun", "trainNpcWalk", "trainNpcIdle", "trainNpcIdle"];

    public List<HomeCharacter> passengers = [], npcs = [];
    public string npcPosPath = "Home/Prefabs/NpcActionPos";
    public SceneObject? npcPosObj;

    public override void Clear()
    {
        RecycleAll();
        base.Clear();
    }

    /// <summary>Some run for the train; the others walk.</summary>
    public void CreatePassengers(int[] roleIds, bool enter)
    {
        passengers.RemoveAll(static character => character.isRecycled);
        var count = Math.Min(roleIds.Length, MostPassengers);
        if (count == 0)
            return;
        var groups = roleIds.Length <= 3 ? 1 : roleIds.Length <= 6 ? 2 : 3;
        var runners = Enumerable.Range(0, groups)
            .Select(group => KX.Basic.Random.Range(group * (count / groups), group == groups - 1 ? count : (group + 1) * (count / groups))).ToArray();
        for (var index = 0; index < count; index++)
            if (!runners.Contains(index))
                Add(roleIds[index], PassengerPositions[index] + new Vector3(0, 0, PickRandom(PosZDelta)), enter, "trainWalk");
        foreach (var index in runners)
            Add(roleIds[index], PassengerPositions[index], enter, "trainRun");
    }

    public void InitNpcPos()
    {
        var home = Partner.Manager<HomeManager>().homeTran;
        // Those who stand there already stay where they are.
        foreach (var character in npcs)
            if (Alive(character.view))
                character.view.SetParent(home);
        if (Alive(npcPosObj))
            npcPosObj.Destroy();
        npcPosObj = Resources.GetRes<Template>(npcPosPath)?.Instantiate(home);
        for (var index = 0; index < Math.Min(npcPosObj?.ChildCount ?? 0, BystanderPositions.Length); index++)
            npcPosObj!.Child(index)!.Position = PickRandom(BystanderPositions[index]);
    }

    public void CreateNpc(int roleId, int actionType, bool enter)
    {
        if ((uint)actionType >= (uint)Behaviours.Length || npcPosObj?.Child(actionType) is not { } anchor
            || HomeCharacterManager.Current.CreateCharactor(roleId) is not { } character)
            return;
        npcs.Add(character);
        character.view!.SetParent(anchor);
        Begin(character, new(enter ? Beside : -Beside, 0, 0), enter, Behaviours[actionType]);
    }

    public void RecycleAll()
    {
        foreach (var character in passengers.Concat(npcs))
            character.Recycle();
        passengers.Clear();
        npcs.Clear();
        if (!Alive(npcPosObj))
            return;
        Resources.UnloadRes(npcPosPath, true, (IResGCKey?)null);
        npcPosObj.Destroy();
        npcPosObj = null;
    }

    private void Add(int id, Vector3 place, bool enter, string behaviour)
    {
        if (HomeCharacterManager.Current.CreateCharactor(id) is not { } character)
            return;
        passengers.Add(character);
        Begin(character, place, enter, behaviour);
    }

    private static void Begin(HomeCharacter character, Vector3 place, bool enter, string behaviour)
    {
        character.SetLayer(Layers.Number(Layer));
        (character.view!.LocalPosition, character.view.LocalRotation) = (place, Quaternion.Identity);
        character.flipPart?.SetFlip(!enter);
        character.movePart!.enter = enter;
        character.aiPart?.Play("Passenger_New:" + behaviour);
    }

    private static T PickRandom<T>(T[] all) => all[KX.Basic.Random.Range(0, all.Length)];
}
