using System.Globalization;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>
/// Takes a picture of the screen with the game's name on it, which the player can keep and show around.
/// The first one from each place earns gems.
/// </summary>
public sealed class ShareController
{
    private const string Logo = "Prefab/Common/Common_LogoObject";

    private SKImage? _picture;
    private Action? _callback;
    /// <summary>Is seen in the picture only, and held as long as that is looked at.</summary>
    private SceneObject? _logoObj;
    private bool _isTaking;

    /// <param name="rewardId">the place: a chapter's number, or "inventory"</param>
    public static bool IsRewarded(string rewardId) => Player.UserShareRewardChecks.Exists(share => share.Id == rewardId);

    /// <summary>What the first picture of a place brings. With its sign it reads as a gift, not as a price.</summary>
    public static string RewardText => $"+{Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SNS_SHARE_REWARD)}";

    /// <summary>What a share button does.</summary>
    /// <param name="rewarded">once the reward of this place has been given</param>
    public void Share(UIViewController view, string rewardId, Action rewarded)
    {
        ClickScreenShot(view.Object, () =>
        {
            if (!IsRewarded(rewardId)) _ = Claim(rewardId, rewarded);
        });

        bool counts = Data.GetMissions(StatisticType.SnsShare).Exists(mission => mission.State != MissionStateType.Completed);
        if (counts) NetworkManager.Instance.Request("mission/process", new MissionProcess { StatisticType = StatisticType.SnsShare });
    }

    private static async Task Claim(string rewardId, Action rewarded)
    {
        try
        {
            var request = new ShareReward { RewardId = rewardId };
            await NetworkManager.Instance.RequestPromise<LocalResponse.ShareReward>("outgame/sns-share-reward", request);
            rewarded();
        }
        catch (RequestFailedException e)
        {
            // Shared on another device: there is nothing to ask for any more.
            bool isTaken = e.Message == nameof(ProtocolEnum.ResultCode.AlreadyRewarded);
            if (isTaken) Player.UserShareRewardChecks.Add(new() { Id = rewardId });
        }
    }

    // ---- the picture ----

    /// <param name="logoRoot">the view that the picture is of</param>
    /// <param name="callback">each time the picture was kept</param>
    public void ClickScreenShot(SceneObject logoRoot, Action? callback)
    {
        if (_isTaking || _logoObj != null) return;
        _isTaking = true;
        _callback = callback;
        _ = Take();

        async Task Take()
        {
            try
            {
                await UIManager.LoadPrefabAsync(Logo);
                if (logoRoot.IsDestroyed || GlobalPoolManager.Get.Acquire(Logo, logoRoot) is not { } logo) return;

                _logoObj = logo;
                logo.SetActive(true);
                _picture?.Dispose();
                _picture = Photograph(logoRoot);
                logo.SetActive(false);

                var popup = await UIManager.Instance.PushPopupAsync<SnsSharePopup>();
                if (popup != null) popup.Setup(_picture);
                else ReleaseLogoObj();
            }
            finally
            {
                _isTaking = false;
            }
        }
    }

    /// <summary>The screen without what one presses: the bar over it, and the view's buttons.</summary>
    private static SKImage Photograph(SceneObject view)
    {
        var pressed = view.GetAll<Button>()
            .Where(button => button.Faces.Normal != null)
            .Select(button => button.Object)
            .ToList();
        if (UIManager.Instance.FindHud<Hud_Lobby>() is { } bar) pressed.Add(bar.Object);

        var groups = pressed.ConvertAll(o => o.GetOrAdd<Group>());
        var alphas = groups.ConvertAll(group => group.Alpha);
        foreach (var group in groups) group.Alpha = 0;
        try
        {
            return World.Current.Picture();
        }
        finally
        {
            foreach (var (i, group) in groups.Index()) group.Alpha = alphas[i];
        }
    }

    /// <summary>Keeps the picture and says in which file. Null when it could not be written.</summary>
    public string? Keep()
    {
        if (_picture == null) return null;
        var time = DateTime.Now.ToString("yyyy-MM-dd-HHmmss", CultureInfo.InvariantCulture);
        var file = World.Current.Device.Share(_picture, time);
        if (file != null) _callback?.Invoke();
        return file;
    }

    public void ReleaseLogoObj()
    {
        if (_logoObj.Alive() is { } logo) GlobalPoolManager.Get.Release(logo);
        _logoObj = null;
    }
}

/// <summary>The picture that was just taken.</summary>
[UIResourceKey("Prefab/Common/Common_Share_Popup")]
public sealed class SnsSharePopup : UIBasePopup
{
    private Image _screenShot = null!;
    private Button _keep = null!;
    private Label _keepText = null!;

    public void Setup(SKImage picture)
    {
        _screenShot.Sprite = new("screen", new Pixels(picture), new(picture.Width, picture.Height));
        ShowKept(false);
    }

    /// <summary>Once the picture is kept, the button is grey, though it still works.</summary>
    private void ShowKept(bool isKept)
    {
        _keep.SetButtonGrayScale(isKept);
        _keepText.Text = StringHelper.GetString(isKept ? "공유_저장완료" : "공유_저장");
    }

    public void OnClickShare()
    {
        if (UIManager.Instance.ShareController.Keep() is not { } file)
        {
            UIManager.Instance.SetToastMessage("공유_실패");
            return;
        }
        ShowKept(true);
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("공유_저장됨", [file]);
    }

    /// <summary>Also when it was not closed but cleared away, as at a season's end.</summary>
    public override void OnClear()
    {
        base.OnClear();
        UIManager.Instance.ShareController.ReleaseLogoObj();
    }
}

public sealed partial class UIManager
{
    public readonly ShareController ShareController = new();
}
