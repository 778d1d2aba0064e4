using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vantor.Model;
using Vantor.Server.Live;

namespace Vantor.Server.Service;

/// <summary>
/// What whoever runs the server may do while it runs: move its clock, close it for maintenance, write mail, tell all players
/// something. Open to this machine only. A body has to say that it is JSON, which no page in a browser may send unasked.
/// </summary>
internal sealed class Operator(PlayerStore players, ServerClock clock, VersionService version, Broker? broker)
{
    public sealed record ClockChange(TimeSpan Add = default, DateTime? Now = null);

    /// <param name="Player">their name at the developer's login, or none for everybody</param>
    public sealed record NewMail(string? Player, List<MailMessage> Messages, List<ItemForm> Rewards, int Days = 30);

    public void Map(WebApplication app)
    {
        On<ClockChange>(app, "clock", change =>
        {
            clock.Move(change.Add + (change.Now is { } now ? now - clock.Now : default));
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
            if (MessageJson.FindClass(header.Id) is not { } type) throw new JsonException($"no answer is called \"{header.Id}\"");
            await Notice(MessageJson.Fill(header, type));
            return header;
        });
        // A changed table archive: clients compare the versions when they hear of it.
        On<JsonElement>(app, "version", async _ =>
        {
            if (broker != null) await broker.Announce(version.Version);
            return version.Version;
        });
    }

    private Task Notice(ResponseHeader answer) => broker?.Notice(answer) ?? Task.CompletedTask;

    private async Task<object> SendMail(NewMail mail)
    {
        long[] receivers = mail.Player == null ? [.. players.All] : [players.FindOrCreate(Caller.DeveloperProvider, mail.Player, out _)];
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

    private static void On<T>(WebApplication app, string path, Func<T, Task<object>> action) => app.MapPost("/server/" + path, async http =>
    {
        if (!Caller.IsLocal(http) || !http.Request.HasJsonContentType())
        {
            http.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }
        try
        {
            var body = await JsonSerializer.DeserializeAsync<T>(http.Request.Body, MessageJson.Options, http.RequestAborted);
            await http.Response.WriteAsync(MessageJson.Write(await action(body!)));
        }
        catch (JsonException error)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            await http.Response.WriteAsync(error.Message);
        }
    });
}
