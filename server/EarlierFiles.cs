using Microsoft.Data.Sqlite;

namespace Lanternline.Server;

/// <summary>Earlier servers stored accounts in one JSON file and each player in another. A new database takes them over, and leaves the files as they are.</summary>
internal static class EarlierFiles
{
    public static void TakeOver(string folder, Database database)
    {
        Read(Path.Combine(folder, "accounts.json"), text =>
        {
            database.Run($"""
                INSERT INTO accounts
                SELECT key, value ->> '$.Phrase.Salt', value ->> '$.Phrase.Hash', value ->> 'Phone', ifnull(value ->> 'HasPhone', 0) FROM json_each({text})
                """);
            database.Run($"INSERT INTO passes (name, hash, used) SELECT account.key, pass.value, 1 FROM json_each({text}) account, json_each(account.value, '$.Passes') pass");
            var phrases = database.Read($"SELECT name, ifnull(salt, ''), ifnull(hash, '') FROM accounts WHERE coalesce(salt, hash) NOT NULL",
                static row => (Name: row.GetString(0), Shadow: new PhraseShadow(row.GetString(1), row.GetString(2))));
            if (phrases.Find(static phrase => !phrase.Shadow.IsWhole()).Name is { } name)
                throw new FormatException($"The phrase of {name} is damaged.");
        });
        var names = database.Read($"SELECT name FROM accounts", static row => row.GetString(0));
        foreach (var name in names)
            Read(LocalPlayers.PathOf(Path.Combine(folder, "players"), name), text => database.Run($"INSERT INTO players VALUES ({name}, json({text}))"));
        // It also happens when a database was lost that had later ones.
        if (names.Count > 0)
            Console.Error.WriteLine($"Accounts taken over from an earlier server's files: {names.Count}");
    }

    private static void Read(string path, Action<string> takeOver)
    {
        if (!File.Exists(path))
            return;
        try
        {
            takeOver(File.ReadAllText(path));
        }
        catch (Exception failure) when (failure is SqliteException or FormatException)
        {
            throw new IOException($"{path} can't be taken over: {failure.Message} Mend it or move it away.", failure);
        }
    }
}
