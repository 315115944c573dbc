using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternline.Server;

/// <summary>The game's own interface: what players own, and what testers may change.</summary>
public sealed class Api(Accounts accounts, Players players, bool isForDevelopers)
{
    private static readonly string[] Properties =
        ["attrs", "roles", "equips", "items", "material", "battery", "furniture", "food_material", "goods", "extend_space_num", "levels", "chapters"];

    private readonly Lock door = new();

    // A request that comes again, because its answer was lost on the way, mustn't give twice.
    private readonly Dictionary<string, (string Asked, JsonObject Answer)> last = [];

    public JsonObject Obey(Form form)
    {
        var name = form["pid"];
        lock (door)
        {
            if (last.TryGetValue(name, out var before) && before.Asked == form["rty"] + form["method"])
                return (JsonObject)before.Answer.DeepClone();
            var answer = form["method"] == "main.set_property" ? GrantTo(name, form)
                : accounts.Holds(name, form["token"]) ? Obey(name, form)
                : Answer.No("pass");
            last[name] = (form["rty"] + form["method"], answer);
            return (JsonObject)answer.DeepClone();
        }
    }

    private JsonObject Obey(string name, Form form)
    {
        switch (form["method"])
        {
            case "main.index":
                return Answer.Ok(("data", players.Read(name)), ("time", GameServer.Now));
            case "main.save":
                return Parse(form["data"]) is { } owned && players.Write(name, owned) ? Answer.Ok() : Answer.No("data");
            case "main.cancel":
                accounts.Forget(name, form["token"]);
                return Answer.Ok();
            default:
                return Answer.No("method");
        }
    }

    // What the values mean the game knows: it finds them with the player's data, and takes them at once when it is the one who asked.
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
