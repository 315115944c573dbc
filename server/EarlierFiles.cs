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
        });
        foreach (var name in database.Read($"SELECT name FROM accounts", static row => row.GetString(0)))
            Read(LocalPlayers.PathOf(Path.Combine(folder, "players"), name), text => database.Run($"INSERT INTO players VALUES ({name}, json({text}))"));
    }

    private static void Read(string path, Action<string> takeOver)
    {
        if (!File.Exists(path))
            return;
        try
        {
            takeOver(File.ReadAllText(path));
        }
        catch (SqliteException failure)
        {
            throw new IOException($"{path} can't be taken over: {failure.Message} Mend it or move it away.", failure);
        }
    }
}
