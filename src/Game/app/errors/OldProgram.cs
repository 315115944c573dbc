/// <summary>Recognises failures of an update's scripts that call what only a newer program has.</summary>
internal static class OldProgram
{
    /// <summary>The text that asks the player to get the newer program.</summary>
    public const string Advice = "newGameNeeded";

    /// <param name="failure">The failure with its trace.</param>
    public static bool IsCauseOf(string failure) =>
        Tool.CheckVersion(GameSetting.Instance.version, Platform.Version) && failure.Contains(nameof(MissingMemberException), StringComparison.Ordinal);
}
