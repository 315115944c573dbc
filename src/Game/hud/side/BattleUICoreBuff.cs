using Plume;

/// <summary>Shows the texts of a core level, and how often the level's own buffs have been given.</summary>
public class BattleUICoreBuff
{
    public SceneObject go = null!;

    private readonly LevelManager _levelManager = Partner.Manager<LevelManager>();
    private readonly LuaManager _luaManager = Partner.Manager<LuaManager>();

    public void Init(SceneObject transform)
    {
        go = transform;
        go.SetActive(false);
    }

    public void InitCoreBuffView()
    {
        go.SetActive(true);
        if (_levelManager.currentLevel?.ca.levelCoreId.id is not (>= 1 and var id) || _luaManager.GetCA?.Invoke(id, "EngineCoreFactory") is not { } core)
            return;
        go.Part<UIImg>("Icon").SetSprite(core.Get<string>("coreIconPath") ?? "");
        ShowText("Buff", core.Get<int>("battleNum"));
        ShowText("LevelName", core.Get<int>("battleName"));
        go.Part<UITxt>("Count").SetText("0");
    }

    public void RefreshCount() => go.Part<UITxt>("Count").SetText(_levelManager.currentLevel!.GetCoreBuffStr());

    public void Destroy() { }

    private void ShowText(string widget, int textId)
    {
        if (textId != -1)
            go.Part<UITxt>(widget).SetText(_luaManager.GetCA?.Invoke(textId, "TextFactory")?.Get<string>("text"));
    }
}
