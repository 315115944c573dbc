using Plume;

/// <summary>Shows the texts of a core level, and how often the level's own buffs have been given.</summary>
public class BattleUICoreBuff
{
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    public SceneObject go = null!;

    private int _shownCount;

    public void Init(SceneObject transform)
    {
        go = transform;
        go.SetActive(false);
    }

    public void InitCoreBuffView()
    {
        go.SetActive(true);
        if (Levels.currentLevel?.ca.levelCoreId.id is not (>= 1 and var id) || Lua.GetCA?.Invoke(id, "EngineCoreFactory") is not { } core)
            return;
        go.Part<UIImg>("Icon").SetSprite(core.Get<string>("coreIconPath") ?? "");
        ShowText("Buff", core.Get<int>("battleNum"));
        ShowText("LevelName", core.Get<int>("battleName"));
        go.Part<UITxt>("Count").SetText("0");
    }

    public void Update()
    {
        if (!go.Active || Levels.currentLevel!.CoreBuffCount is var count && count == _shownCount)
            return;
        _shownCount = count;
        RefreshCount();
    }

    public void RefreshCount() => go.Part<UITxt>("Count").SetText(Levels.currentLevel!.GetCoreBuffStr());

    public void Destroy() { }

    private void ShowText(string widget, int textId)
    {
        if (textId != -1)
            go.Part<UITxt>(widget).SetText(Lua.GetCA?.Invoke(textId, "TextFactory")?.Get<string>("text"));
    }
}
