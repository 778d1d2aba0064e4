/*
 * Takes the player's mail address for an event and shows one of three states read from Record: no
 * address yet, address waiting, or confirmed once ValueString2 is filled. Neither request updates
 * the page itself; GameEventPopup opens it again when the event infos change, and that runs Setup.
 */
namespace Vantor.Client;

/// <summary>News by letter: the player leaves an address, and answers the first letter.</summary>
public sealed class GameEventEmailSubscribePage : GameEventPageBase
{
    private TextField inputMailAddress = null!;
    private SceneObject buttonSubscribe = null!, labelPending = null!, labelConfirmed = null!;
    private TimeTracker _pendingTimeTracker = null!;
    private Label _stateText = null!;
    private ItemSlot[] _rewardItems = [];

    protected override void Setup()
    {
        var address = Record?.ValueString1 ?? "";
        bool isConfirmed = Record is { ValueString2.Length: > 0 };
        bool isPending = address.Length > 0 && !isConfirmed;

        inputMailAddress.Text = address;
        inputMailAddress.Interactable = address.Length == 0;
        buttonSubscribe.SetActive(address.Length == 0);
        labelPending.SetActive(isPending);
        labelConfirmed.SetActive(isConfirmed);

        if (isConfirmed) _stateText.Text = StringHelper.GetString("메일구독_완료");
        else _stateText.Text = isPending ? StringHelper.GetString("메일구독_대기") : "";

        if (isPending)
        {
            // When the time is over, the server has forgotten the address.
            int seconds = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAIL_EXPIRE_SECONDS);
            // Record is not null here, since the pending state needs an address from it.
            _pendingTimeTracker.CountDown(Record!.CreateDate.AddSeconds(seconds), AskAgain);
        }

        var reward = Table.Get<TableEventMailReward>().GetData(Event.Id)?.Reward ?? "-1";
        ItemSlot.Fill(_rewardItems, DslUtil.ParseItemForm(reward));
    }

    private static void AskAgain() => NetworkManager.Instance.Request("game-event/get-game-event", new GetGameEvent());

    public void OnClickSubscribe()
    {
        // Spaces around the address would otherwise be checked and sent with it.
        var address = inputMailAddress.Text.Trim();
        if (!LiveEventRules.IsEmailAddress(address))
        {
            MessageBoxConfirm.Notify("아웃게임_이메일인증실패_도메인");
            return;
        }

        // Built before the question, so what is sent is the address the player was shown, even if
        // the field changes meanwhile. Only the shown text is escaped.
        var request = new EmailSubscribe { email = address, langType = StringHelper.Language };
        MessageBoxConfirm.Ask(
            "아웃게임_이메일인증확인",
            () => NetworkManager.Instance.Request("game-event/email-subscribe", request),
            Markup.Escape(address));
    }

    public void OnClickPending() => UIManager.Instance.SetToastMessage("토스트_메일구독_인증대기");
}
