namespace Vantor.Client;

public enum MessageBoxType { OkCancel = 0, Ok = 1 }

/// <summary>A question or a notice with OK, or OK and Cancel. Callers give callbacks or await the answer.</summary>
[UIResourceKey("Common_OK_Popup")]
public class MessageBoxConfirm : UIBasePopup
{
    protected Label titleMessage = null!, textMessage = null!, textBtnConfirm = null!, textBtnCancel = null!;
    protected SceneObject _goCancel = null!;
    protected SceneObject? _goClose;
    [NotCloned] private Action? onClickOK, onClickCancel;

    /// <summary>There is nothing to choose.</summary>
    public bool IsNotice { get; private set; }

    /// <summary>A box on the overlay gets a layer above it, so that nothing which opens later can cover it:
    /// the game would wait for ever for an answer that nobody can give.</summary>
    public override void OnPush()
    {
        const string overlay = "6", aboveOverlay = "7";
        var canvas = Object.GetOrAdd<Canvas>();
        if (canvas.LayerName == overlay) canvas.LayerName = aboveOverlay;
        base.OnPush();
    }

    /// <summary>A notice, to be read and closed.</summary>
    public static void Notify(string message, Action? onClickOK = null, params object?[] args) =>
        Open(MessageBoxType.Ok, message, onClickOK, args);

    /// <summary>A question. Cancel leaves everything as it is.</summary>
    public static void Ask(string question, Action onClickOK, params object?[] args) =>
        Open(MessageBoxType.OkCancel, question, onClickOK, args);

    private static void Open(MessageBoxType type, string message, Action? ok, object?[] args) =>
        UIManager.Instance.PushPopup<MessageBoxConfirm>()?
            .SetupParamMsg(type, message, ok, onClickCancel: null, title: null, args);

    public void Setup(
        MessageBoxType type, string message, Action? onClickOK = null, Action? onClickCancel = null, string? title = null) =>
        Fill(type, StringHelper.GetString(message), onClickOK, onClickCancel, title);

    public void SetupParamMsg(
        MessageBoxType type, string message, Action? onClickOK, Action? onClickCancel, string? title, params object?[] args) =>
        Fill(type, StringHelper.GetStringFormat(message, args), onClickOK, onClickCancel, title);

    /// <summary>Fills the dialog and gives its answer; the back key answers Cancel.</summary>
    public Task<MessageBoxResult> ShowAsync(MessageBoxType type, string message, string? title = null)
    {
        Setup(type, message, title: title);
        TokenTaskCompletion = new();
        return TokenTaskCompletion.Task;
    }

    private void Fill(MessageBoxType type, string text, Action? ok, Action? cancel, string? title)
    {
        SetLangType(StringHelper.Language);
        textMessage.Text = text;
        if (!string.IsNullOrEmpty(title)) titleMessage.Text = StringHelper.GetString(title);
        _goCancel.SetActive(type == MessageBoxType.OkCancel);
        _goClose?.SetActive(type == MessageBoxType.OkCancel);
        IsNotice = type == MessageBoxType.Ok;
        TokenTaskCompletion = null;
        onClickOK = ok;
        // The back key of a mere notice goes the way of its one button.
        onClickCancel = IsNotice ? ok : cancel;
    }

    /// <summary>Title and buttons are known without any table: the dialog must work before the texts are loaded.</summary>
    public void SetLangType(Define.LangType langType) =>
        (titleMessage.Text, textBtnConfirm.Text, textBtnCancel.Text) = langType switch
        {
            Define.LangType.KR => ("안내", "확인", "취소"),
            Define.LangType.JP => ("情報", "確認", "キャンセル"),
            Define.LangType.CS => ("信息", "确认", "取消"),
            Define.LangType.CT => ("信息", "確認", "取消"),
            Define.LangType.DE => ("Hinweis", "Bestätigen", "Abbrechen"),
            Define.LangType.FR => ("Information", "Confirmer", "Annuler"),
            _ => ("Information", "Confirm", "Cancel"),
        };

    public void Click_OK()
    {
        // A box that is closing has been answered.
        if (!WillBeHide) Answer(MessageBoxResult.Ok, onClickOK);
        Close();
    }

    public void Click_Cancel()
    {
        Answer(MessageBoxResult.Cancel, onClickCancel);
        Close();
    }

    public override bool OnPreBack()
    {
        Answer(MessageBoxResult.Cancel, onClickCancel);
        return true;
    }

    public override void ReleaseToPool()
    {
        base.ReleaseToPool();
        // Cleared with its stack while somebody waited: the caller must not hang for ever.
        TokenTaskCompletion?.TrySetResult(MessageBoxResult.Cancel);
    }

    private void Answer(MessageBoxResult result, Action? callback)
    {
        if (TokenTaskCompletion != null) TokenTaskCompletion.TrySetResult(result);
        else Tell(callback);
    }
}

/// <summary>The notices of the start, before sounds are there. There is no way back but the button.</summary>
[UIResourceKey("Common_OK_Popup_NoSound")]
public sealed class MessageBoxConfirm_NoSound : MessageBoxConfirm
{
    public override bool OnPreBack() => ExitOnBack;
}
