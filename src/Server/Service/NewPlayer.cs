using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>How everybody begins: the player's data as they stand in new-player.json of the content.</summary>
public sealed class NewPlayer(string contentFolder)
{
    public Player Create(long id, DateTime now)
    {
        var info = Read();
        info.UserId = id;
        info.State = Define.UserState.IsLobby;
        info.StaminaLastChargeTime = now;
        if (info.NickName.Length == 0) info.NickName = $"Lamplighter{id}";
        return new() { Account = new() { Id = id, Role = "user" }, Info = info };
    }

    private UserInfo Read()
    {
        var path = Path.Combine(contentFolder, "tables", "new-player.json");
        return File.Exists(path) ? JsonSerializer.Deserialize<UserInfo>(File.ReadAllBytes(path), MessageJson.Options)! : Bare();
    }

    /// <summary>Without content there is still somebody to sign in.</summary>
    private static UserInfo Bare() => new()
    {
        Gold = 1000, Stamina = 100, CurrentCharacterId = 1,
        CharacterList = [new() { Id = 1, Level = 1, CurrentSkinId = "1" }],
        CharacterSkinList = [new() { SkinId = "1" }],
    };
}
