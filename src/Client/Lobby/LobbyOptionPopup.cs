/*
 * Fills the options popup from the current player, the build settings and the data tables, and
 * answers its buttons; a second language popup, a licence page and a version label stand beside
 * it. Setup has to run once the popup is open, as the labels, switches and language elements get
 * their content there. The sound switches and the local reminder go through OptionSwitch, while
 * push is kept by Client.Push. Both language popups share LobbyLanguageElement, which saves the
 * choice and restarts the game instead of redrawing texts in place.
 */
namespace Vantor.Client;

/// <summary>The options: account, sound and reminders, language.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_Option_Popup")]
public sealed partial class LobbyOptionPopup : UIBasePopup
{
    private Label _textUserId = null!, _paidCashText = null!, _cashText = null!, _versionText = null!, _emailText = null!;
    /// <summary>The tabs: account, game, language.</summary>
    private Toggle[] _toggle = [];
    private LobbyLanguageElement[] _lobbyLanguageElements = [];
    private SceneObject[] _goSoundButton = [], _goPushButton = [];
    private SceneObject _goBtnSupport = null!, _goBtnCoupon = null!;

    /// <summary>
    /// Without a player this is -1, so the id label, the reminder key and the support query still
    /// get a number.
    /// </summary>
    private static long UserId => PlayerOrNone?.UserId ?? -1;
    /// <summary>
    /// Derived from the id at each read, so Setup and OnClickLocalPush name the same setting as
    /// long as the player stays the same.
    /// </summary>
    private static string LocalPushKey => NotificationManager.KeyOf(UserId);

    public void Setup()
    {
        // The index is the language: element 0 becomes (LangType)0, so the order of the array must
        // follow the numbers of the enum.
        for (int i = 0; i < _lobbyLanguageElements.Length; i++) _lobbyLanguageElements[i].Setup((Define.LangType)i);
        _toggle[0].IsOn = true;
        SetPlatform();

        OptionSwitch.Show(_goSoundButton[0], OptionSwitch.Music);
        OptionSwitch.Show(_goSoundButton[1], OptionSwitch.Effects);
        OptionSwitch.Show(_goPushButton[0], Client.Push.GetSubscription());
        OptionSwitch.Show(_goPushButton[1], LocalPushKey);

        _textUserId.Text = UserId.ToString();
        _versionText.Text = BuildSetting.VersionLine;
        // Without a player both cash labels keep the text they had.
        if (PlayerOrNone is { } player)
        {
            _paidCashText.Text = util.ToCurrency(player.PaidCash);
            _cashText.Text = util.ToCurrency(player.Cash);
        }

        _goBtnSupport.SetActive(HasSupport);
        _goBtnCoupon.SetActive(CouponPage.Length > 0);

        // The address that the player has subscribed with.
        var letter = Data.GameEventInfos.Find(e => e.GameEventId == "메일구독이벤트");
        // Both strings must be filled before the first is shown; a missing event, or one with
        // either string empty, gives a single space.
        _emailText.Text = letter is { ValueString1.Length: > 0, ValueString2.Length: > 0 } ? letter.ValueString1 : " ";
    }

    // ---- switches ----

    public void OnClickBGM() => OptionSwitch.TurnMusic(_goSoundButton[0]);
    public void OnClickFX() => OptionSwitch.TurnEffects(_goSoundButton[1]);

    public void OnClickPush()
    {
        // The state is read back from Client.Push and not from the button, so a tap flips what is
        // really set.
        bool isOn = !Client.Push.GetSubscription();
        Client.Push.SetSubscription(isOn);
        OptionSwitch.Show(_goPushButton[0], isOn);
    }

    public void OnClickLocalPush()
    {
        bool isOn = OptionSwitch.Turn(_goPushButton[1], LocalPushKey);
        // Switching off also clears the notifications; switching on sets none up here.
        if (!isOn) NotificationManager.Instance.ClearNotification();
    }

    // ---- account and support ----

    public void OnClickUserIdCopy()
    {
        World.Device.WriteClipboard(UserId.ToString());
        UIManager.Instance.PushPopup<MessageBoxToast>()?.Setup("토스트_옵션팝업_유저ID_복사", isPositive: true);
    }

    private static bool HasSupport =>
        BuildSetting.Instance is { SupportPortal.Length: > 0, SupportAccessKey.Length: > 0, SupportSecretKey.Length: > 0 };

    /// <summary>The portal's keys are settings of the build and are never written to a log; without them there is no portal.</summary>
    public void OnClickSupport()
    {
        if (!HasSupport) return;

        var build = BuildSetting.Instance;
        // A language without a case of its own falls back to English. The code goes into the query
        // twice, so JP sends "ja" as both brand_key1 and applicationLanguage.
        var language = StringHelper.Language switch
        {
            Define.LangType.KR => "ko",
            Define.LangType.JP => "ja",
            Define.LangType.CT => "zt",
            Define.LangType.CS => "zh",
            _ => "en",
        };
        // Free text is escaped, as a "&" in it would split the query: the name "A&B" goes out as
        // "A%26B". The language code and the numeric id need no escaping.
        string[] question =
        [
            "access_key=" + Uri.EscapeDataString(build.SupportAccessKey),
            "secret_key=" + Uri.EscapeDataString(build.SupportSecretKey),
            "brand_key1=" + language,
            "userId=" + UserId,
            "deviceModel=" + Uri.EscapeDataString(Environment.OSVersion.Platform.ToString()),
            "applicationLanguage=" + language,
            "userName=" + Uri.EscapeDataString(PlayerOrNone?.NickName ?? ""),
        ];
        WebPages.Visit($"{build.SupportPortal}?{string.Join('&', question)}", build.SupportPortal);
    }

    public void OnClickPersonal() => WebPages.Open("agreement");
    public void OnClickService() => WebPages.Open("provision");

    /// <summary>
    /// A missing value, or one of one or two characters, counts as no page and gives "", which
    /// hides the coupon button in Setup.
    /// </summary>
    private static string CouponPage => Table.Get<TableKeyValueData>().GetValue("CouponUrl") is { Length: > 2 } page ? page : "";

    public void OnClickCoupon()
    {
        if (CouponPage.Length > 0) WebPages.Visit(CouponPage);
    }

    public void OnClickOpeningAni() => UIManager.Instance.PushOverlay<MainOpeningMoviePage>()?.Setup("VX_OPENING.mp4", null);
    public void OnClickStaffRole() => UIManager.Instance.PushOverlay<StaffRolePopup>();
}

/// <summary>A language to choose. Its name is written in itself, whatever the game speaks.</summary>
public sealed class LobbyLanguageElement : ScrollItem
{
    private SceneObject _goConnected = null!, _goDefault = null!;
    private Label _textConnect = null!, _textDefault = null!;
    private Define.LangType _langType;

    public void Setup(Define.LangType type)
    {
        // Kept for OnClickLangSelect, which has no argument to tell it which element was tapped.
        _langType = type;
        _goConnected.SetActive(type == StringHelper.Language);
        _goDefault.SetActive(type != StringHelper.Language);
        // Just one of the two objects is active, but both labels are filled, so either can be
        // shown.
        foreach (var text in (Label[])[_textConnect, _textDefault])
        {
            text.Language = Languages.CodeOf(type);
            text.Text = Languages.NameOf(type);
        }
    }

    /// <summary>Every screen is built in one language, so the game begins anew.</summary>
    public void OnClickLangSelect() => MessageBoxConfirm.Ask("언어선택_확인팝업", () =>
    {
        // Stored as the enum's number, and saved before the restart so that the choice is not lost
        // with the running game.
        World.Device.Preferences.Set("LOCAL_LANGUAGE", (int)_langType);
        World.Device.Preferences.Save();
        _ = UISceneLoader.Restart();
    });
}

/// <summary>The languages, on the way and in battle. The run waits for the player at the next start.</summary>
[UIResourceKey("Prefab/Common/Common_Language_Popup")]
public sealed class CommonLanguagePopup : UIBasePopup
{
    private LobbyLanguageElement[] _lobbyLanguageElements = [];

    public void Setup()
    {
        // The same pairing of index and language as in the options popup: a reordered enum needs
        // both arrays reordered.
        for (int i = 0; i < _lobbyLanguageElements.Length; i++) _lobbyLanguageElements[i].Setup((Define.LangType)i);
    }
}

/// <summary>Who and what made the game, with the licences of all that others gave.</summary>
[UIResourceKey("Prefab/Lobby/StaffRole")]
public sealed class StaffRolePopup : UIBasePopup
{
    private Label _licences = null!;

    protected override void OnFirstFrame()
    {
        var folder = World.Assets.PathOf("licences");
        // Without the folder the label keeps its text and the page still opens.
        if (!Directory.Exists(folder)) return;

        // GetFiles promises no order, so the paths are sorted by ordinal value, whatever the
        // culture. The query is lazy: the files are read when Join walks through it.
        var licences = Directory.GetFiles(folder).Order(StringComparer.Ordinal).Select(file =>
        {
            // The file name serves as the heading: "zlib.txt" becomes "ZLIB".
            var name = Path.GetFileNameWithoutExtension(file).ToUpperInvariant();
            return name + "\n\n" + Markup.Escape(File.ReadAllText(file).Trim());
        });
        _licences.Text = string.Join("\n\n\n", licences);
    }
}

/// <summary>Which build this is.</summary>
public sealed class VersionLabel : Component
{
    protected override void OnFirstFrame() => Object.Get<Label>()!.Text = "Version " + BuildSetting.VersionLine;
}
