using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternline.Server;

/// <summary>The game's own interface: what players own, and what testers may change.</summary>
public sealed class Api(Accounts accounts, Database database, bool isForDevelopers)
{
    public JsonObject Obey(Form form) => database.Do(() =>
    {
        var (name, method) = (form["pid"], form["method"]);
        // A request that is repeated because its answer was lost must not give twice.
        var asked = Accounts.HashOf($"{form["rty"]} {form["token"]}");
        if (database.Text($"SELECT answer FROM answers WHERE name = {name} AND method = {method} AND asked = {asked}") is { } before)
            return JsonNode.Parse(before)!.AsObject();
        var isGrant = method == "main.set_property";
        if (!isGrant && !accounts.Holds(name, form["token"]))
            return Answer.No("pass");
        var answer = isGrant ? GrantTo(name, form) : Obey(name, form);
        if ((bool)answer["ok"]! && method != "main.index")
            database.Run($"INSERT OR REPLACE INTO answers VALUES ({name}, {method}, {asked}, {answer.ToJsonString()})");
        return answer;
    });

    private JsonObject Obey(string name, Form form)
    {
        switch (form["method"])
        {
            case "main.index":
                return Answer.OkWithTime(("data", Read(name)));
            case "main.save":
                return Save(name, form["data"]);
            case "main.cancel":
                accounts.Forget(name, form["token"]);
                return Answer.Ok();
            default:
                return Answer.No("method");
        }
    }

    // If a player is signed in on two machines, the later one counts.
    private JsonObject Save(string name, string text)
    {
        if (Parse(text) is not { } owned)
            return Answer.No("data");
        // SQLite looks into what is stored, since a copy of it for each save would fill the memory.
        var before = database.Read($"SELECT ifnull(owned ->> 'visit', 0), ifnull(owned ->> 'saves', 0) FROM players WHERE name = {name}", static row => (row.GetDouble(0), row.GetDouble(1)));
        if (before.Any(age => (Number(owned["visit"]), Number(owned["saves"])).CompareTo(age) < 0))
            return Answer.No("older");
        Write(name, text);
        return Answer.Ok();
    }

    /// <summary>None for a player who has never played.</summary>
    private JsonObject? Read(string name) => database.Text($"SELECT owned FROM players WHERE name = {name}") is { } owned ? JsonNode.Parse(owned)!.AsObject() : null;

    private void Write(string name, string owned) => database.Run($"INSERT OR REPLACE INTO players VALUES ({name}, {owned})");

    private static double Number(JsonNode? node) => node is JsonValue value && value.TryGetValue(out double number) ? number : 0;

    // Only the game knows what the values mean. It finds them in the player's data, or applies them at once if it sent the request itself.
    private JsonObject GrantTo(string name, Form form)
    {
        if (!isForDevelopers)
            return Answer.No("developer");
        if (Read(name) is not { } owned)
            return Answer.No("unknown");
        var values = new JsonObject();
        foreach (var property in GMTool.Parameters)
            values[property] = form[property];
        if (owned["granted"] is not JsonArray granted)
            owned["granted"] = granted = [];
        granted.Add(values.DeepClone());
        Write(name, owned.ToJsonString());
        return Answer.Ok(("granted", values));
    }

    private static JsonObject? Parse(string text)
    {
        try
        {
            var owned = JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;
            // Half a character would only be noticed when the text is sent back.
            JsonSerializer.Serialize(Stream.Null, owned);
            return owned;
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
