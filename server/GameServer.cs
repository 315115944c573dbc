using System.Text.Json.Nodes;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Extensions.FileProviders;

namespace Lanternline.Server;

/// <summary>A small game server for development and tests: it lets players in, keeps what they own, and has updates for them.</summary>
public static class GameServer
{
    // The name of the limit for all requests that try a phrase or a code
    private const string Tries = "tries";

    public static WebApplication Build(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.WebHost.UseUrls(settings.Address);
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.Services.AddRateLimiter(limits =>
        {
            limits.AddPolicy(Tries, static context => RateLimitPartition.GetTokenBucketLimiter(Form.AskerOf(context), static _ => new()
            {
                TokenLimit = 30,
                TokensPerPeriod = 1,
                ReplenishmentPeriod = TimeSpan.FromSeconds(5),
            }));
            // The game would repeat a request that ends with an HTTP error.
            limits.OnRejected = static async (rejected, stop) =>
            {
                rejected.HttpContext.Response.StatusCode = StatusCodes.Status200OK;
                await rejected.HttpContext.Response.WriteAsync(Answer.No("wait").ToJsonString(), stop);
            };
        });
        var app = builder.Build();
        // Behind a proxy on this machine, which https needs, a header contains the client's address.
        app.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        app.UseRateLimiter();
        var accounts = new Accounts(settings.Data);
        MapAccounts(app, accounts);
        MapSigned(app, accounts, new Api(accounts, new Players(settings.Data), settings.IsForDevelopers));
        Map(app, "/info/", _ => settings.Patch is { } file ? Answer.Ok(("time", Now), ("ruzu", File.ReadAllText(file).Trim())) : Answer.Ok(("time", Now)));
        if (settings.Updates is { } updates)
            app.UseStaticFiles(new StaticFileOptions { FileProvider = new PhysicalFileProvider(updates), ServeUnknownFileTypes = true });
        return app;
    }

    /// <summary>The clock that decides when players get the gift of the day.</summary>
    internal static long Now => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    private static void MapAccounts(WebApplication app, Accounts accounts)
    {
        foreach (var path in new[] { "/create_account/", "/visitor_account/" })
            MapTry(app, path, form => accounts.Create(form["username"], form["password1"], form["password2"], form["phone"]));
        foreach (var path in new[] { "/login_account/", "/visitor_login/" })
            MapTry(app, path, form => accounts.Enter(form["username"], form["password"]));
        MapTry(app, "/account_login/", form => accounts.EnterByPhone(form["username"], form["code"], form["password"], form.Asker));
        MapTry(app, "/get_phone_security_code/", form => accounts.SendCode(form["phone_number"], form.Asker));
        MapTry(app, "/change_password/", form => accounts.ChangePhrase(form["username"], form["code"], form["new_password"], form.Asker));
    }

    private static void MapSigned(WebApplication app, Accounts accounts, Api api)
    {
        Map(app, "/index/", form => !form.IsSigned ? Answer.No("signature") : accounts.EnterByPass(form["openid"], form["access_token"]));
        Map(app, "/api/", form => !form.IsSigned ? Answer.No("signature") : api.Obey(form));
    }

    private static void MapTry(WebApplication app, string path, Func<Form, JsonObject> answer) =>
        Map(app, path, form => form.IsShort ? answer(form) : Answer.No("incomplete")).RequireRateLimiting(Tries);

    private static RouteHandlerBuilder Map(WebApplication app, string path, Func<Form, JsonObject> answer) => app.MapPost(path, async (HttpRequest request) =>
        Results.Text(answer(await Form.ReadAsync(request)).ToJsonString(), "application/json"));
}
