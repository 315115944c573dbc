/// <summary>Recognises failures of an update's scripts that call what only a newer program has.</summary>
internal static class OldProgram
{
    /// <summary>Asks the player to get the newer program; none when a failure has another cause.</summary>
    /// <param name="failure">The failure with its trace.</param>
    public static string? AdviceFor(string failure) =>
        Tool.CheckVersion(GameSetting.Instance.version, Platform.Version) && failure.Contains(nameof(MissingMemberException), StringComparison.Ordinal) ? OriginTexts.Find("newGameNeeded") : null;
}
