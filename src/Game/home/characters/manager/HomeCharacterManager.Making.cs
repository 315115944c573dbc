using System.Text.Json;

namespace tarn.home;

public partial class HomeCharacterManager
{
    /// <summary>Fills the rooms; each JSON text lists the characters of one room.</summary>
    public void CreateAll(string[]? characterJson, string[]? petJson)
    {
        if (!bRecyleAll)
            return;
        bRecyleAll = false;
        CreateAllCharacter(characterJson);
        CreateAllPet(petJson);
    }

    public void CreateAllCharacter(string[]? characterJson) => ReadRooms(characterJson, (room, text) =>
    {
        var isLong = text.Contains("isRandom");
        return entry => CreateCharacter(int.Parse(entry.Name), room, isLong
            ? ReadInfo(entry.Value[0])
            : new(entry.Value[0].GetBoolean(), entry.Value[1].GetBoolean(), true, 0, 0, ""));
    });

    public void CreateAllPet(string[]? petJson) => ReadRooms(petJson, (room, _) => entry => CreatePet(entry.Name, entry.Value.GetInt32(), room, false));

    public HomeCharacter? CreateCharacter(int id, int index, CharacterInfo characterInfo, int layer = 0, string? panel = null, object? data = null)
    {
        if (Make(id) is not { } character)
            return null;
        character.id = ++_idCounter;
        _roles[character.id] = character;
        character.pro = characterInfo.isTrain ? enHomeProType.trainman : enHomeProType.normal;
        character.isReceptionist = characterInfo.isReceptionist;
        if (!string.IsNullOrEmpty(characterInfo.aiTree))
            character.ca.aiTree = characterInfo.aiTree;
        character.SetRoom(index);
        if (!characterInfo.isRandom && character.GetTile(characterInfo.offsetX, characterInfo.offsetZ) is { } tile)
            character.SetTile(tile);
        character.effectPart?.SetCharacterTouchEvent();
        return character;
    }

    public HomePet? CreatePet(string u_pet, int id, int index, bool hide)
    {
        HomePet? made = null;
        if (!_pets.TryGetValue(u_pet, out var pet))
        {
            made = pet = CharacterRecords.HasRecord(id) ? CharacterRecords.Produce(id) as HomePet : null;
            if (pet is null)
            {
                Log.Error($"没有家园宠物,id:{id}");
                return null;
            }
            _pets[u_pet] = pet;
        }
        pet.SetRoom(index);
        pet.effectPart?.SetPetTouchEvent(u_pet);
        if (hide)
            Hide(pet);
        return made;
    }

    public void CreateSpeicalCharacter(int id, int bestCoach, int bestCoachIndex, string? panel)
    {
        if (Make(id) is not { } character || Home.rooms is not { Length: > 0 } rooms)
            return;
        character.pro = enHomeProType.trainman;
        character.id = ++_specialIdCounter;
        _specialRoles[character.id] = character;
        var room = Array.Find(rooms, room => room.ca.id == bestCoach) ?? rooms[Math.Clamp(bestCoachIndex, 0, rooms.Length - 1)];
        if (!string.IsNullOrEmpty(panel))
            character.effectPart?.SetTouchEvent(panel, panel);
        character.SetRoom(room);
    }

    public HomeCharacter? CreatePassengerCharacter(string uiId, int id, string opUfid, int opIndex, int index, string? aiTree, int layer = 0)
    {
        if (_passengers.ContainsKey(uiId) || Make(id) is not { } character)
            return null;
        _passengers[uiId] = character;
        character.pro = enHomeProType.speical;
        if (!string.IsNullOrEmpty(aiTree))
            character.ca.aiTree = aiTree;
        character.SetRoom(index);
        character.tagPart?.Add("乘客", 1);
        character.effectPart?.SetPassengerTouchEvent(uiId);
        (character.workPart!.opIndex, character.workPart.opUfId) = (opIndex, opUfid);
        return character;
    }

    /// <summary>Creates a character that this manager doesn't keep track of.</summary>
    public HomeCharacter? CreateCharactor(int id) => CharacterRecords.Produce(id) as HomeCharacter;

    /// <summary>Creates an actor for a staged scene or a meal, in place of the last one with the same record.</summary>
    public HomeCharacter? CreatePerformCharactor(int id)
    {
        if (Make(id) is not { } character)
            return null;
        character.effectPart?.IgnoreTouch();
        if (_performRoles.TryGetValue(id, out var last))
            last.Recycle();
        return _performRoles[id] = character;
    }

    private HomeCharacter? Make(int id)
    {
        var character = CharacterRecords.HasRecord(id) ? CreateCharactor(id) : null;
        if (character is null)
            Log.Error($"没有家园人物,id:{id}");
        return character;
    }

    private void ReadRooms(string[]? texts, Func<int, string, Action<JsonProperty>> reader)
    {
        for (var room = 0; room < Math.Min(texts?.Length ?? 0, Home.rooms?.Length ?? 0); room++)
        {
            if (string.IsNullOrEmpty(texts![room]))
                continue;
            using var document = JsonDocument.Parse(texts[room]);
            var read = reader(room, texts[room]);
            foreach (var entry in document.RootElement.EnumerateObject())
                read(entry);
        }
    }

    private static CharacterInfo ReadInfo(JsonElement from)
    {
        return new(Flag("isTrain"), Flag("isReceptionist"), Flag("isRandom"), Number("offsetX"), Number("offsetZ"),
            from.TryGetProperty("aiTree", out var tree) ? tree.GetString() : null);

        bool Flag(string name) => from.TryGetProperty(name, out var value) && value.GetBoolean();

        float Number(string name) => from.TryGetProperty(name, out var value) ? value.GetSingle() : 0;
    }
}
