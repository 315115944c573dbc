using System.Text.Json.Nodes;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.FileProviders;

namespace Lanternline.Server;

/// <summary>A small game server for development and tests: it lets players in, keeps what they own, and has updates for them.</summary>
public static class GameServer
{
    public static WebApplication Build(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.WebHost.UseUrls(settings.Address);
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        // Closes the database together with the server.
        builder.Services.AddSingleton(_ => Database.Open(settings.Data));
        var app = builder.Build();
        // Behind a proxy on this machine, which https needs, a header contains the client's address.
        app.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        var database = app.Services.GetRequiredService<Database>();
        var accounts = new Accounts(database);
        MapAccounts(app, accounts);
        MapSigned(app, accounts, new Api(accounts, database, settings.IsForDevelopers));
        Map(app, "/info/", _ => settings.Patch is { } file ? Answer.Ok(("time", Now), ("ruzu", File.ReadAllText(file).Trim())) : Answer.Ok(("time", Now)));
        if (settings.Updates is { } updates)
            app.UseStaticFiles(new StaticFileOptions { FileProvider = new PhysicalFileProvider(updates), ServeUnknownFileTypes = true });
        return app;
    }

    /// <summary>The clock that decides when players get the gift of the day.</summary>
    internal static long Now => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    private static void MapAccounts(WebApplication app, Accounts accounts)
    {
        // An IPv6 caller may have a larger network than a household's, but others may share it with him.
        var limit = PartitionedRateLimiter.CreateChained(LimitOf(Form.NetworkLength, 1), LimitOf(Form.NetworkLength - 2, 4));
        var tries = app.MapGroup("").AddEndpointFilter(async (call, next) =>
        {
            using var lease = limit.AttemptAcquire(call.HttpContext);
            return lease.IsAcquired ? await next(call) : Text(Answer.No("wait"));
        });
        foreach (var path in new[] { "/create_account/", "/visitor_account/" })
            MapTry(tries, path, form => accounts.Create(form["username"], form["password1"], form["password2"], form["phone"]));
        foreach (var path in new[] { "/login_account/", "/visitor_login/" })
            MapTry(tries, path, form => accounts.Enter(form["username"], form["password"]));
        MapTry(tries, "/account_login/", form => accounts.EnterByPhone(form["username"], form["code"], form["password"], form.Asker));
        MapTry(tries, "/get_phone_security_code/", form => accounts.SendCode(form["phone_number"], form.Asker));
        MapTry(tries, "/change_password/", form => accounts.ChangePhrase(form["username"], form["code"], form["new_password"], form.Asker));
    }

    private static void MapSigned(WebApplication app, Accounts accounts, Api api)
    {
        Map(app, "/index/", form => !form.IsSigned ? Answer.No("signature") : accounts.EnterByPass(form["openid"], form["access_token"]));
        Map(app, "/api/", form => !form.IsSigned ? Answer.No("signature") : api.Obey(form));
    }

    private static void MapTry(RouteGroupBuilder tries, string path, Func<Form, JsonObject> answer) =>
        Map(tries, path, form => form.IsShort ? answer(form) : Answer.No("incomplete"));

    /// <summary>Limits the requests that try a phrase or a code, by the first bytes of the caller's address.</summary>
    private static PartitionedRateLimiter<HttpContext> LimitOf(int length, int share) => PartitionedRateLimiter.Create<HttpContext, string>(context =>
        RateLimitPartition.GetTokenBucketLimiter(Form.AskerOf(context, length), _ => new()
        {
            TokenLimit = 30 * share,
            TokensPerPeriod = share,
            ReplenishmentPeriod = TimeSpan.FromSeconds(5),
        }));

    private static void Map(IEndpointRouteBuilder app, string path, Func<Form, JsonObject> answer) => app.MapPost(path, async (HttpRequest request, ILogger<Database> log) =>
    {
        var form = await Form.ReadAsync(request);
        try
        {
            return Text(answer(form));
        }
        catch (SqliteException failure)
        {
            // The game would repeat a request that ends with an HTTP error.
            log.LogError(failure, "The database can't be used.");
            return Text(Answer.No("data"));
        }
    });

    private static IResult Text(JsonObject answer) => Results.Text(answer.ToJsonString(), "application/json");
}
