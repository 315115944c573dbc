using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternline.Server;

/// <summary>The game's own interface: what players own, and what testers may change.</summary>
public sealed class Api(Accounts accounts, Players players, bool isForDevelopers)
{
    private static readonly string[] Properties =
        ["attrs", "roles", "equips", "items", "material", "battery", "furniture", "food_material", "goods", "extend_space_num", "levels", "chapters"];

    private readonly Lock _lock = new();

    // The last answers: a request that is repeated because its answer was lost must not give twice.
    private readonly Dictionary<(string Name, string Method), (string Asked, JsonObject Answer)> _last = [];

    public JsonObject Obey(Form form)
    {
        var (name, method) = (form["pid"], form["method"]);
        var isGrant = method == "main.set_property";
        // Two machines may send a request at the same moment.
        var asked = $"{form["rty"]} {form["token"]}";
        lock (_lock)
        {
            if (!isGrant && !accounts.Holds(name, form["token"]))
                return Answer.No("pass");
            if (_last.TryGetValue((name, method), out var before) && before.Asked == asked)
                return (JsonObject)before.Answer.DeepClone();
            var answer = isGrant ? GrantTo(name, form) : Obey(name, form);
            if ((bool)answer["ok"]!)
                _last[(name, method)] = (asked, (JsonObject)answer.DeepClone());
            return answer;
        }
    }

    private JsonObject Obey(string name, Form form)
    {
        switch (form["method"])
        {
            case "main.index":
                return Answer.Ok(("data", players.Read(name)), ("time", GameServer.Now));
            case "main.save":
                return Parse(form["data"]) is { } owned ? Save(name, owned) : Answer.No("data");
            case "main.cancel":
                accounts.Forget(name, form["token"]);
                return Answer.Ok();
            default:
                return Answer.No("method");
        }
    }

    // If a player is signed in on two machines, the later one counts.
    private JsonObject Save(string name, JsonObject owned)
    {
        if (players.Read(name) is { } before && AgeOf(owned).CompareTo(AgeOf(before)) < 0)
            return Answer.No("older");
        return players.Write(name, owned) ? Answer.Ok() : Answer.No("data");
    }

    private static (double Visit, double Saves) AgeOf(JsonObject owned) => (Number(owned["visit"]), Number(owned["saves"]));

    private static double Number(JsonNode? node) => node is JsonValue value && value.TryGetValue(out double number) ? number : 0;

    // Only the game knows what the values mean. It finds them in the player's data, or applies them at once if it sent the request itself.
    private JsonObject GrantTo(string name, Form form)
    {
        if (!isForDevelopers)
            return Answer.No("developer");
        if (players.Read(name) is not { } owned)
            return Answer.No("unknown");
        var values = new JsonObject();
        foreach (var property in Properties)
            values[property] = form[property];
        if (owned["granted"] is not JsonArray granted)
            owned["granted"] = granted = [];
        granted.Add(values.DeepClone());
        return players.Write(name, owned) ? Answer.Ok(("granted", values)) : Answer.No("data");
    }

    private static JsonObject? Parse(string text)
    {
        try
        {
            return JsonNode.Parse(text) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
