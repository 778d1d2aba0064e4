namespace Vantor.Client;

// Who plays and in which skin; characters that grow.
public static partial class ReceivePacketHandler
{
    public static async Task ChangeCharacter(LocalResponse.ChangeCharacter answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var player = Player;
        player.CurrentCharacterId = answer.Character.Id;
        TakeReward(answer.ItemResult);
        player.CharacterList.Merge(answer.Character, character => character.Id);
        if (!player.HasSkin(answer.Character.CurrentSkinId))
        {
            (await UIManager.Instance.PushPopupAsync<CharacterSkinUnlockResultPopup>())?.Setup(answer.Character.CurrentSkinId);
            player.CharacterSkinList.Add(new() { SkinId = answer.Character.CurrentSkinId });
        }
        Hud?.SetThumbnail();
        UIManager.Instance.Find<CharacterMain>()?.Setup();
    }

    /// <summary>The character's page shows what follows.</summary>
    public static void CharacterLevelUp(LocalResponse.CharacterLevelUp answer, ProtocolEnum.ResultCode result) { }

    public static void CharacterMissionComplete(LocalResponse.CharacterMissionComplete answer, ProtocolEnum.ResultCode result) { if (IsGood(result)) util.UpdateMissionList(answer.Data); }
}
