using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>The letters of a player: from the operator, and from the game for what was earned and not taken.</summary>
internal static class Mailbox
{
    private const int Days = 30;
    private const int MostHidden = 50;

    /// <summary>The text of the letter that grows.</summary>
    private const string LeftBehind = "우편_남은보상";

    /// <summary>Puts a letter into a player's box.</summary>
    public static void Write(Player player, List<MailMessage> messages, List<ItemForm> rewards, int days = Days) =>
        Write(player, messages, rewards, player.Now.AddDays(days));

    /// <summary>Brings what the player has earned and not taken. It waits for ever.</summary>
    /// <param name="key">of the text; its title has the same one with _제목</param>
    public static void Deliver(Player player, string key, List<ItemForm> rewards) =>
        Write(player, [new() { Lang = "STRING_KEY", Subject = key + "_제목", Content = key }], rewards, DateTime.MaxValue);

    /// <summary>
    /// Brings what a day, a week or an event has left behind.
    /// Who does not look for long finds one letter that has grown, not one a day.
    /// </summary>
    public static void DeliverLeft(Player player, List<ItemForm> rewards)
    {
        if (player.Mail.Find(Grows) is not { } waiting)
        {
            Deliver(player, LeftBehind, RewardRules.ClassificationUserItem(rewards));
            return;
        }
        waiting.Rewards = RewardRules.ClassificationUserItem([.. waiting.Rewards, .. rewards]);
    }

    private static bool Grows(UserMail mail) => mail.State < UserMail.Read && mail.Messages is [{ Content: LeftBehind }];

    private static void Write(Player player, List<MailMessage> messages, List<ItemForm> rewards, DateTime expires)
    {
        // Players of older files have letters, but no number of the last one yet.
        foreach (var old in player.Mail) player.LastMail = Math.Max(player.LastMail, old.Seq);
        player.LastMail++;
        player.Mail.Add(new()
        {
            Seq = player.LastMail,
            UserId = player.Info.UserId,
            Messages = messages,
            Rewards = rewards,
            Expires = expires,
        });
    }

    public static ResponseHeader Get(Player player, GetMail request)
    {
        player.Mail.RemoveAll(mail => mail.Expires <= player.Now && IsDoneWith(mail));
        var news = player.Mail.FindAll(mail => mail.Expires > player.Now && IsNew(mail));
        return new LocalResponse.UserMailList { MailList = news };

        // The clock may have been wrong: gifts that ran out are kept, unseen, until many more letters have come.
        bool IsDoneWith(UserMail mail) =>
            mail.State >= UserMail.Taken || mail.Rewards.Count == 0 || mail.Seq <= player.LastMail - MostHidden;

        // One that grows comes again: the player may know it as it was.
        bool IsNew(UserMail mail) => mail.Seq > request.LastSeq || Grows(mail);
    }

    public static ResponseHeader MarkRead(Player player, MailIdList request)
    {
        var mails = Find(player, request);
        foreach (var mail in mails) mail.State = Math.Max(mail.State, UserMail.Read);
        return new LocalResponse.UserMailList { MailList = mails };
    }

    public static ResponseHeader Reward(Player player, MailIdList request)
    {
        var mails = Find(player, request);
        Refusal.Unless(mails.TrueForAll(mail => mail.State < UserMail.Taken), ResultCode.InvalidStateMail);

        var ledger = new Ledger(player);
        var taken = new List<UserMail>();
        // Letters for which the bag has no place left go on waiting.
        foreach (var mail in mails.Where(mail => player.Info.IsPossibleAddItem(mail.Rewards)))
        {
            mail.State = UserMail.Taken;
            if (mail.Expires == DateTime.MaxValue) mail.Expires = player.Now.AddDays(Days);   // an empty one need not stay for ever
            ledger.Give(mail.Rewards);
            taken.Add(mail);
        }
        Refusal.Unless(taken.Count > 0, ResultCode.ItemError);
        return new LocalResponse.MailReward { MailList = taken, Reward = ledger.Result };
    }

    private static List<UserMail> Find(Player player, MailIdList request)
    {
        var mails = player.Mail.FindAll(mail => request.MailIds.Contains(mail.Seq) && mail.Expires > player.Now);
        Refusal.Unless(mails.Count > 0 && mails.Count == request.MailIds.Distinct().Count(), ResultCode.ExpiredMail);
        return mails;
    }
}
