using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

internal static class Mailbox
{
    private const int Read = 1, Taken = 2;

    /// <summary>Puts a letter into a player's box.</summary>
    public static void Write(Player player, List<MailMessage> messages, List<ItemForm> rewards, int days = 30) => player.Mail.Add(new()
    {
        Seq = player.Mail.Select(old => old.Seq).DefaultIfEmpty().Max() + 1, UserId = player.Info.UserId,
        Messages = messages, Rewards = rewards, Expires = player.Now.AddDays(days),
    });

    public static ResponseHeader Get(Player player, GetMail request)
    {
        player.Mail.RemoveAll(mail => mail.Expires <= player.Now);
        return new LocalResponse.UserMailList { MailList = player.Mail.FindAll(mail => mail.Seq > request.LastSeq) };
    }

    public static ResponseHeader MarkRead(Player player, MailIdList request)
    {
        var mails = Find(player, request);
        foreach (var mail in mails) mail.State = Math.Max(mail.State, Read);
        return new LocalResponse.UserMailList { MailList = mails };
    }

    public static ResponseHeader Reward(Player player, MailIdList request)
    {
        var mails = Find(player, request);
        Refusal.Unless(mails.TrueForAll(mail => mail.State < Taken), ResultCode.InvalidStateMail);
        var ledger = new Ledger(player);
        foreach (var mail in mails)
        {
            mail.State = Taken;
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
