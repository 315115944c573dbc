/// <summary>Tells the player which of the game's files were damaged or can't be written, as soon as there is a screen to tell it on.</summary>
internal static class FileTroubles
{
    private const string Confirm = "80601498";

    private static SceneObject? _sign;

    public static void TellNext()
    {
        ShowSign();
        if (KeptFile.Troubles.IsEmpty || !CBus.Exists)
            return;
        if (Partner.ManagerOrNone<UIManager>() is not { } panels || panels.GetCurrentPanelURL() == "" || !panels.HasRoomForPrompt
            || Partner.ManagerOrNone<LuaManager>() is not { OnPromptConfirmOnly: { } ask } || !KeptFile.Troubles.TryDequeue(out var trouble))
            return;
        // The prompt shows a backslash and an "n" as a line break, and a Windows path may contain them.
        var path = trouble.Path.Replace('\\', '/');
        ask($"*{OriginTexts.Find(trouble.IsDamaged ? "fileDamaged" : "fileLocked")}\n{path}", Confirm, static () => { }, true, false);
    }

    // The prompt is soon forgotten, the sign stays until everything is written.
    private static void ShowSign()
    {
        if (KeptFile.IsStuck == Alive(_sign))
            return;
        _sign?.Destroy();
        if (!KeptFile.IsStuck || OriginPack.Load("OriginPack/UI/Tips/Unsaved") is not { } template)
            return;
        _sign = template.Instantiate();
        _sign.Name = template.Root.Name;
        _sign.KeepOverScenes();
    }
}
