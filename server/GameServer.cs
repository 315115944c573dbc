using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Logging.Console;

namespace Lanternline.Server;

/// <summary>A small game server: it lets players in, keeps what they own, and has updates for them.</summary>
public static class GameServer
{
    private const string AtOnce = "at once";
    private const int LongestReport = 1000;

    // Phrases are slow to hash on purpose. Many at once would hold up all other requests, and their callers would leave before any is done.
    // The latest comes first: the game waits three seconds and then tries again, so in a rush, the oldest request is always about to be given up.
    internal static readonly ConcurrencyLimiter Hashing = new(new()
    {
        PermitLimit = Math.Max(1, Environment.ProcessorCount - 1),
        QueueLimit = int.MaxValue,
        QueueProcessingOrder = QueueProcessingOrder.NewestFirst,
    });

    public static WebApplication Build(ServerSettings settings)
    {
        // All settings come from the command line. The other builders also watch the folder where the server was started, with everything below it; for a service, that is "/".
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseUrls(settings.Address);
        builder.Services.AddRoutingCore();
        // The program itself says why it can't start; the host would add a stack trace.
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        // An operator who has stopped reading the output must not hold up the players.
        builder.Logging.AddFilter("Microsoft", LogLevel.Warning).AddSimpleConsole(static line => line.SingleLine = true)
            .AddConsole(static output => output.QueueFullMode = ConsoleLoggerQueueFullMode.DropWrite);
        // Several times what the game sends.
        builder.WebHost.ConfigureKestrel(static server => server.Limits.MaxRequestBodySize = 2 << 20);
        // Answers that are read slowly fill the memory, too.
        builder.Services.AddRateLimiter(static limits => limits.AddPolicy(AtOnce, static context => RateLimitPartition.GetConcurrencyLimiter(
            Form.AskerOf(context), static _ => new() { PermitLimit = 16, QueueLimit = 200 })));
        // Closes the database together with the server.
        builder.Services.AddSingleton(_ => Database.Open(settings.Data));
        var app = builder.Build();
        // Behind a proxy on this machine, which https needs, a header contains the client's address.
        app.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        app.UseRateLimiter();
        var database = app.Services.GetRequiredService<Database>();
        var accounts = new Accounts(database, app.Logger);
        MapAccounts(app, accounts);
        MapSigned(app, accounts, new Api(accounts, database, settings.IsForDevelopers));
        Map(app, "/info/", _ => settings.Patch is { } file ? Answer.OkWithTime(("ruzu", File.ReadAllText(file).Trim())) : Answer.OkWithTime());
        Map(app, "/bug_report_detail", report => Tell(report, app.Logger), Limit(30, TimeSpan.FromMinutes(1)));
        if (settings.Updates is { } updates)
            app.UseStaticFiles(new StaticFileOptions { FileProvider = new PhysicalFileProvider(updates), ServeUnknownFileTypes = true });
        return app;
    }

    private static void MapAccounts(WebApplication app, Accounts accounts)
    {
        // A whole school may share one address.
        var tries = Limit(200, TimeSpan.FromSeconds(5));
        // Each account may fill two megabytes of the disk.
        var newcomers = Limit(100, TimeSpan.FromMinutes(1));
        foreach (var path in new[] { "/create_account/", "/visitor_account/" })
            MapTry(newcomers, path, form => accounts.Create(form["username"], form["password1"], form["password2"], form["phone"]));
        foreach (var path in new[] { "/login_account/", "/visitor_login/" })
            MapTry(tries, path, form => accounts.Enter(form["username"], form["password"]));
        MapTry(tries, "/account_login/", form => accounts.EnterByPhone(form["username"], form["code"], form["password"], form.Asker));
        MapTry(tries, "/get_phone_security_code/", form => accounts.SendCode(form["phone_number"], form.Asker));
        MapTry(tries, "/change_password/", form => accounts.ChangePhrase(form["username"], form["code"], form["new_password"], form.Asker));

        void MapTry(PartitionedRateLimiter<HttpContext> limit, string path, Func<Form, JsonObject> answer) =>
            Map(app, path, form => form.IsShort ? answer(form) : Answer.No("incomplete"), limit, Hashing);
    }

    private static void MapSigned(WebApplication app, Accounts accounts, Api api)
    {
        var isTold = false;
        Map(app, "/index/", Signed(form => accounts.EnterByPass(form["openid"], form["access_token"])));
        Map(app, "/api/", Signed(api.Obey));

        Func<Form, JsonObject> Signed(Func<Form, JsonObject> answer) => form =>
        {
            if (form.IsSigned)
                return answer(form);
            // Anybody can send such requests, so only the first is named.
            if (form["sig"] != "" && !Interlocked.Exchange(ref isTold, true))
                app.Logger.LogWarning("A game was refused: it was built with another LANTERNLINE_ARG_SALT or LANTERNLINE_SIG_SALT.");
            return Answer.No("signature");
        };
    }

    /// <summary>Each caller may send some requests at once, and then one in each period.</summary>
    private static PartitionedRateLimiter<HttpContext> Limit(int atOnce, TimeSpan period)
    {
        // An IPv6 caller may have a larger network than a household's, but others may share it with him.
        return PartitionedRateLimiter.CreateChained(LimitOf(Form.NetworkLength, 1), LimitOf(Form.NetworkLength - 2, 4));

        PartitionedRateLimiter<HttpContext> LimitOf(int length, int share) => PartitionedRateLimiter.Create<HttpContext, string>(context =>
            RateLimitPartition.GetTokenBucketLimiter(Form.AskerOf(context, length), _ => new() { TokenLimit = atOnce, TokensPerPeriod = share, ReplenishmentPeriod = period }));
    }

    /// <param name="limit">Limits the requests of each caller. One that has lost its turn doesn't count.</param>
    /// <param name="turns">Limits the requests that are answered at once; one whose caller has left loses its turn.</param>
    private static void Map(IEndpointRouteBuilder app, string path, Func<Form, JsonObject> answer,
        PartitionedRateLimiter<HttpContext>? limit = null, RateLimiter? turns = null) => app.MapPost(path, async (HttpRequest request, ILogger<Database> log) =>
    {
        try
        {
            var form = await Form.ReadAsync(request);
            using var turn = turns is null ? null : await turns.AcquireAsync(1, request.HttpContext.RequestAborted);
            using var lease = limit?.AttemptAcquire(request.HttpContext);
            return Text(lease is { IsAcquired: false } ? Answer.No("wait") : answer(form));
        }
        catch (Exception failure) when (failure is InvalidDataException or BadHttpRequestException or OperationCanceledException)
        {
            // It isn't from the game, or its caller has left.
            return Results.BadRequest();
        }
        catch (SqliteException failure)
        {
            // The game would repeat a request that ends with an HTTP error.
            log.LogError("The database can't be used: {Reason}", failure.Message);
            return Text(Answer.No("data"));
        }
    }).RequireRateLimiting(AtOnce);

    // A failed update sends plain text. A failed game packs its log, but the other field names the failure.
    private static JsonObject Tell(Form report, ILogger log)
    {
        var text = report["bug"].Contains(' ') ? report["bug"] : report["feature"];
        // The path of a file may name the player.
        text = Regex.Replace(text, @"(?<=[/\\](home|Users)[/\\])[^/\\']+", "…");
        log.LogWarning("A player's game reports: {Text}", string.Concat(Visible(text).Take(LongestReport)));
        return Answer.Ok();
    }

    /// <summary>For the output: anybody can send characters that overwrite, reorder or hide what a terminal shows.</summary>
    internal static string Visible(string text) => Regex.Replace(text, @"[\p{C}\p{Zl}\p{Zp}]+", "…");

    private static IResult Text(JsonObject answer) => Results.Text(answer.ToJsonString(), "application/json");
}
