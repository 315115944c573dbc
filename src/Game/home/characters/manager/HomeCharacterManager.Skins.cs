namespace tarn.home;

public partial class HomeCharacterManager
{
    private const int BeforePanels = 501;

    public Dictionary<string, int> allSkinRef = [];

    /// <summary>The character that shows the clothes while the player chooses them.</summary>
    public HomeCharacter? changeSkinCharacter;

    public void AddSkinRef(string resUrl) => allSkinRef[resUrl] = allSkinRef.GetValueOrDefault(resUrl) + 1;

    public void RemoveSkinRef(string resUrl, int count)
    {
        if (!allSkinRef.TryGetValue(resUrl, out var known))
            return;
        allSkinRef[resUrl] = known - count;
        if (known != count)
            return;
        allSkinRef.Remove(resUrl);
        Partner.Manager<ResManager>().UnloadRes(resUrl, false, (IResGCKey?)null);
    }

    public HomeCharacter? SetChangeSkinCharacter(int id)
    {
        if (changeSkinCharacter is not null || Make(id) is not { } character)
            return null;
        character.id = ++_idCounter;
        character.stateMachine?.GotoState(enCharacterStates.changeSkin, null, true, null);
        AnimePart.SetLayerOfAll(character.view!, Layers.Number("UI"));
        character.animePart?.SetSortOrder(BeforePanels);
        return changeSkinCharacter = character;
    }

    public void TakeOnSkin(int characterId, string resUrl, string skinName) => Dress(characterId, resUrl, skinName, static (part, url, name) => part.TakeOnSkin(url, name));

    public void TakeOffSkin(int characterId, string resUrl, string skinName) => Dress(characterId, resUrl, skinName, static (part, url, name) => part.TakeOffSkin(url, name));

    public void PlayChangeSkinAnim(string animName)
    {
        if (!string.IsNullOrEmpty(animName))
            changeSkinCharacter?.animePart?.Play(animName, true);
    }

    public void RecycleChangeSkinCharacter()
    {
        changeSkinCharacter?.Recycle();
        changeSkinCharacter = null;
    }

    public void RefreshRoleInCoachSkin(int id, string resPath) => GetCharacterById(id)?.animePart?.Show(resPath);

    private void Dress(int id, string url, string name, Action<ChangeSkinPart, string, string> action)
    {
        if (string.IsNullOrEmpty(url) || string.IsNullOrEmpty(name))
            return;
        foreach (var character in (HomeCharacter?[])[changeSkinCharacter, GetCharacterById(id)])
            if (character?.changeSkinPart is { } part)
                action(part, url, name);
    }
}
