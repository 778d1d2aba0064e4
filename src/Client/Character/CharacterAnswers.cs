/*
 * Takes in the server's answers about characters and acts only on a good result. ChangeCharacter
 * updates the player's data, announces a skin that the player did not have, and then refreshes the
 * views.
 */
namespace Vantor.Client;

// Who plays and in which skin; characters that grow.
public static partial class ReceivePacketHandler
{
    public static async Task ChangeCharacter(LocalResponse.ChangeCharacter answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        var character = answer.Character;
        Player.CurrentCharacterId = character.Id;
        TakeReward(answer.ItemResult);
        Player.CharacterList.Merge(character, owned => owned.Id);
        // The test must come before the Add below, which makes the skin an owned one; the other
        // way round the popup would never open.
        if (!Player.HasSkin(character.CurrentSkinId))
        {
            var popup = await UIManager.Instance.PushPopupAsync<CharacterSkinUnlockResultPopup>();
            popup?.Setup(character.CurrentSkinId);
            Player.CharacterSkinList.Add(new() { SkinId = character.CurrentSkinId });
        }
        // The views are refreshed last, when the current id, the character and the skin are all
        // stored.
        Hud?.SetThumbnail();
        foreach (var hero in UIManager.Instance.Object.GetAll<PlayersHero>()) hero.Dress();   // on the pages below
        UIManager.Instance.Find<CharacterMain>()?.Setup();
    }

    /// <summary>The character's page shows what follows.</summary>
    public static void CharacterLevelUp(LocalResponse.CharacterLevelUp answer, ProtocolEnum.ResultCode result) { }

    public static void CharacterMissionComplete(LocalResponse.CharacterMissionComplete answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) util.UpdateMissionList(answer.Data);
    }
}
