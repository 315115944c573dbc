using Engine;
using Microsoft.Data.Sqlite;

namespace Lanternline.Server;

/// <summary>All that the server stores, in one SQLite file.</summary>
public sealed class Database : IDisposable
{
    private readonly SqliteConnection _connection;
    private readonly Lock _lock = new();

    private Database(string path)
    {
        // While another program has the file locked, requests wait in a row, and their callers wait only three seconds.
        _connection = new(new SqliteConnectionStringBuilder { DataSource = path, Mode = SqliteOpenMode.ReadWrite, Pooling = false, DefaultTimeout = 1 }.ToString());
        _connection.Open();
    }

    /// <exception cref="IOException">The file is damaged or can't be used; the message names it.</exception>
    public static Database Open(string folder)
    {
        var path = Path.Combine(folder, "server.db");
        try
        {
            // A write-ahead log without its database means that the database was lost.
            if (!File.Exists(path) && !File.Exists(path + "-wal"))
                Create(path);
            // SQLite takes an empty file for a new database.
            if (new FileInfo(path).Length == 0)
                throw new IOException($"{path} is damaged: it is empty.");
            using (var found = new Database(path))
                if (found.Text($"PRAGMA quick_check") is { } fault and not "ok")
                    throw new IOException($"{path} is damaged: {fault}");
            var database = new Database(path);
            // A deed that was confirmed must survive a power cut.
            database.Run($"PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA fullfsync = ON");
            return database;
        }
        catch (SqliteException failure)
        {
            throw new IOException($"{path} is damaged, on a full disk, or another account's: {failure.Message}", failure);
        }
    }

    /// <summary>Runs a deed as one transaction: what it changes is on the disk when this returns, and undone if it throws.</summary>
    public T Do<T>(Func<T> deed)
    {
        lock (_lock)
        {
            using var transaction = _connection.BeginTransaction();
            var result = deed();
            transaction.Commit();
            return result;
        }
    }

    /// <param name="command">Its values are passed to SQLite as parameters, not as text.</param>
    public void Run(FormattableString command)
    {
        lock (_lock)
        {
            using var prepared = Prepare(command);
            prepared.ExecuteNonQuery();
        }
    }

    /// <param name="query">Its values are passed to SQLite as parameters, not as text.</param>
    public List<T> Read<T>(FormattableString query, Func<SqliteDataReader, T> read)
    {
        lock (_lock)
        {
            using var prepared = Prepare(query);
            using var row = prepared.ExecuteReader();
            var found = new List<T>();
            while (row.Read())
                found.Add(read(row));
            return found;
        }
    }

    /// <summary>The first value that a query finds, or none.</summary>
    public string? Text(FormattableString query) => Read(query, static row => row.GetString(0)).FirstOrDefault();

    public void Dispose()
    {
        // A request may still be in its transaction.
        lock (_lock)
            _connection.Dispose();
    }

    // The file gets its name when it is complete. Existing files never come here, so a new table must also be created in Open.
    private static void Create(string path)
    {
        var unfinished = path + ".new";
        // Makes the folder, too, and a file that only its owner can read.
        KeptFile.Write(unfinished, "");
        using (var database = new Database(unfinished))
            database.Run($"""
                CREATE TABLE accounts (name TEXT PRIMARY KEY, salt TEXT, hash TEXT, phone TEXT NOT NULL, has_phone INTEGER NOT NULL);
                CREATE TABLE passes (number INTEGER PRIMARY KEY, name TEXT NOT NULL, hash TEXT NOT NULL, used INTEGER NOT NULL, UNIQUE (name, hash));
                CREATE TABLE players (name TEXT PRIMARY KEY, owned TEXT NOT NULL);
                CREATE TABLE answers (name TEXT, method TEXT, asked TEXT NOT NULL, answer TEXT NOT NULL, PRIMARY KEY (name, method));
                """);
        File.Move(unfinished, path);
    }

    private SqliteCommand Prepare(FormattableString text)
    {
        var command = _connection.CreateCommand();
        var names = text.GetArguments().Select((value, index) => command.Parameters.AddWithValue("$" + index, value ?? DBNull.Value).ParameterName);
        command.CommandText = string.Format(text.Format, [.. names]);
        return command;
    }
}
