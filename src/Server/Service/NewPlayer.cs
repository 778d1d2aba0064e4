/*
 * Builds a complete player from the start settings of the content that answers the current
 * request. The account and basic values are set directly; then letters are written, and items and
 * equipment go through a Ledger, so they get numbers and creation times like later gifts. The
 * ledger's Result is not read, because the player is returned whole.
 */
using Vantor.Model;
using Vantor.Server.Live;

namespace Vantor.Server.Service;

/// <summary>How everybody begins, as it stands in the content's new-player file.</summary>
/// <param name="taught">They know the game already: no tutorial is given.</param>
public sealed class NewPlayer(GameContent content, bool taught = false)
{
    /// <summary>
    /// Ids run from "1" to this number; for those who are taught, all of them are entered as
    /// finished.
    /// </summary>
    private const int Tutorials = 33;

    public Player Create(long id, DateTime now)
    {
        var start = content.Start;
        // Now has to be set before anything is given, since the ledger takes creation times from
        // it.
        var player = new Player
        {
            Now = now,
            Account = new() { Id = id, Role = "user" },
            Dice = new() { Seed = (ulong)Random.Shared.NextInt64() },
            Info = new()
            {
                UserId = id,
                NickName = $"{start.Nickname}{id}",
                State = Define.UserState.IsLobby,
                Gold = start.Gold,
                Cash = start.Cash,
                Stamina = start.Stamina,
                StaminaLastChargeTime = now,
                Exp = start.UserExp,
                CurrentCharacterId = start.Character,
                CharacterList = (start.Characters ?? []).ConvertAll(Own),
                CharacterSkinList = (start.Skins ?? []).ConvertAll(skin => new UserCharacterSkin { SkinId = skin }),
                TutorialList = taught
                    ? [.. Enumerable.Range(1, Tutorials).Select(number => new UserTutorial { Id = $"{number}" })]
                    : [],
            },
        };

        foreach (var letter in start.Mail ?? [])
        {
            // The texts are the client's own, so that a letter is always in the player's language.
            var message = new MailMessage { Lang = "STRING_KEY", Subject = letter.Title, Content = letter.Text };
            Mailbox.Write(player, [message], DslUtil.ParseItemForm(letter.Items), letter.Days);
        }

        var ledger = new Ledger(player);
        foreach (var item in start.Items ?? [])
        {
            ledger.Give([new() { itemType = item.Type, itemId = item.Id, itemValue = item.Count }]);
        }
        foreach (var piece in start.Equipment ?? [])
        {
            ledger.Give([new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, itemId = piece.Id, itemValue = 1 }]);
            // The ledger appends pieces at the end, and exactly one was given, so the last is the
            // one just made. Giving more at once would leave the others untouched here.
            var owned = player.Info.UserEquipmentList[^1];
            // The ledger marks each piece as new; starting equipment is not shown as such.
            owned.IsNew = false;
            if (piece.Worn) Wear(player.Info, piece.Slot, owned);
        }
        return player;
    }

    private static UserCharacter Own(PlayerStart.Hero hero) =>
        new() { Id = hero.Id, Level = hero.Level, CurrentSkinId = hero.Skin };

    /// <summary>
    /// Index counts the filled slots of the same type: the first worn piece gets 0, the second 1.
    /// The order in the start settings therefore decides the places.
    /// </summary>
    private static void Wear(UserInfo info, EquipmentType type, UserEquipment piece)
    {
        var place = info.EquipmentSlotList.Count(slot => slot.Type == type);
        info.EquipmentSlotList.Add(new() { Type = type, Index = place, EquipmentSeqId = piece.Seq });
    }
}
