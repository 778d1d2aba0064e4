using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

internal static class Mailbox
{
    private const int Days = 30;

    /// <summary>Puts a letter into a player's box.</summary>
    public static void Write(Player player, List<MailMessage> messages, List<ItemForm> rewards, int days = Days) => Write(player, messages, rewards, player.Now.AddDays(days));

    /// <summary>Brings what the player has earned and not taken. It waits for ever. The text bears the key, its title the same one with _제목.</summary>
    public static void Deliver(Player player, string key, List<ItemForm> rewards) =>
        Write(player, [new() { Lang = "STRING_KEY", Subject = key + "_제목", Content = key }], rewards, DateTime.MaxValue);

    private static void Write(Player player, List<MailMessage> messages, List<ItemForm> rewards, DateTime expires) => player.Mail.Add(new()
    {
        Seq = player.LastMail = player.Mail.Select(old => old.Seq).Append(player.LastMail).Max() + 1, UserId = player.Info.UserId, Messages = messages, Rewards = rewards, Expires = expires,
    });

    public static ResponseHeader Get(Player player, GetMail request)
    {
        player.Mail.RemoveAll(mail => mail.Expires <= player.Now);
        return new LocalResponse.UserMailList { MailList = player.Mail.FindAll(mail => mail.Seq > request.LastSeq) };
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
        foreach (var mail in mails)
        {
            mail.State = UserMail.Taken;
            if (mail.Expires == DateTime.MaxValue) mail.Expires = player.Now.AddDays(Days);   // an empty one need not stay
            ledger.Give(mail.Rewards);
        }
        return new LocalResponse.MailReward { MailList = mails, Reward = ledger.Result };
    }

    private static List<UserMail> Find(Player player, MailIdList request)
    {
        var mails = player.Mail.FindAll(mail => request.MailIds.Contains(mail.Seq) && mail.Expires > player.Now);
        Refusal.Unless(mails.Count > 0 && mails.Count == request.MailIds.Distinct().Count(), ResultCode.ExpiredMail);
        return mails;
    }
}
