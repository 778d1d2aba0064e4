using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vantor.Model;
using Vantor.Server.Live;

namespace Vantor.Server.Service;

/// <summary>
/// What whoever runs the server may do while it runs: move its clock, close it for maintenance, write mail, tell all players
/// something. Open to this machine only; where real players play, only to who can read the key in the data folder.
/// </summary>
/// <param name="key">none where everybody on this machine may do as much with the developer's console</param>
internal sealed class Operator(
    PlayerStore players, GameContent content, ServerClock clock, VersionService version, Broker? broker, string? key)
{
    public const string KeyHeader = "x-operator-key";
    public const string KeyFile = "operator.key";

    /// <summary>Moves the clock by <paramref name="Add"/>, after it was set to <paramref name="Now"/> if that is given.</summary>
    public sealed record ClockChange(TimeSpan Add = default, DateTime? Now = null);

    /// <param name="Player">their name at the developer's login, or none for everybody</param>
    public sealed record NewMail(string? Player, List<MailMessage> Messages, List<ItemForm> Rewards, int Days = 30);

    public void Map(WebApplication app)
    {
        On<ClockChange>(app, "clock", change =>
        {
            var toNow = change.Now is { } now ? now - clock.Now : TimeSpan.Zero;
            clock.Move(toNow + change.Add);
            return Task.FromResult<object>(new VersionTimeInfo { serverTime = clock.Now });
        });
        On<MaintenanceInfo>(app, "maintenance", async maintenance =>
        {
            version.Maintenance = maintenance;
            await Notice(new LocalResponse.NoticeMaintenance { Data = maintenance });
            return maintenance;
        });
        On<NewMail>(app, "mail", SendMail);
        On<JsonElement>(app, "notice", async answer =>
        {
            var header = answer.Deserialize<ResponseHeader>(MessageJson.Options)!;
            if (MessageJson.FindClass(header.Id) is not { } type)
                throw new JsonException($"no answer is called \"{header.Id}\"");
            await Notice(MessageJson.Fill(header, type));
            return header;
        });
        // New tables: clients compare the versions when they hear of it.
        On<JsonElement>(app, "version", async _ =>
        {
            await content.Renew(clock.Now);
            if (broker != null) await broker.Announce(version.Version);
            return version.Version;
        });
    }

    private Task Notice(ResponseHeader answer) => broker?.Notice(answer) ?? Task.CompletedTask;

    private async Task<object> SendMail(NewMail mail)
    {
        long[] receivers = mail.Player == null
            ? [.. players.All]
            : [players.FindOrCreate(Caller.DeveloperProvider, mail.Player, out _)];
        foreach (var id in receivers)
        {
            await players.Use(id, player =>
            {
                Mailbox.Write(player, mail.Messages, mail.Rewards, mail.Days);
                return true;
            });
            if (broker != null) await broker.Tell(id, new LocalResponse.NoticeMail());
        }
        return new { receivers = receivers.Length };
    }

    /// <summary>The key of this data folder, made at its first start.</summary>
    public static string ReadKey(string dataFolder)
    {
        var file = Path.Combine(dataFolder, KeyFile);
        var known = WholeFile.ReadOrForget(file, "the operator's key", Read);
        if (known != null) return known;

        var made = Convert.ToHexString(RandomNumberGenerator.GetBytes(24));
        _ = WholeFile.HandOver(file, "the operator's key", Encoding.ASCII.GetBytes(made));   // nobody who plays needs it
        return made;

        static string? Read(byte[] content) => content.Length > 0 ? Encoding.ASCII.GetString(content).Trim() : null;
    }

    private void On<T>(WebApplication app, string path, Func<T, Task<object>> action)
    {
        app.MapPost("/server/" + path, async http =>
        {
            if (!MayCall(http))
            {
                var reason = $"This needs the header {KeyHeader}, with what stands in {KeyFile} of the data folder.";
                await Refuse(http, StatusCodes.Status403Forbidden, reason);
                return;
            }

            try
            {
                GameApi.NeedJson(http.Request);
                var body = await JsonSerializer.DeserializeAsync<T>(http.Request.Body, MessageJson.Options, http.RequestAborted);
                var answer = await action(body!);
                await http.Response.WriteAsync(MessageJson.Write(answer));
            }
            catch (Exception error) when (error is JsonException or BadHttpRequestException)
            {
                await Refuse(http, StatusCodes.Status400BadRequest, error.Message);
            }
            catch (IOException error)
            {
                Log.Error($"/server/{path}: {error.Message}");
                await Refuse(http, StatusCodes.Status500InternalServerError, error.Message);
            }
        });
    }

    private bool MayCall(HttpContext http)
    {
        if (!Caller.IsLocal(http)) return false;
        return key == null || Caller.IsSame(http.Request.Headers[KeyHeader], key);
    }

    private static Task Refuse(HttpContext http, int status, string reason)
    {
        http.Response.StatusCode = status;
        return http.Response.WriteAsync(reason);
    }
}
