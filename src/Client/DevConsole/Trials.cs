using System.Globalization;
using System.Numerics;

namespace Vantor.Client;

// What developers try one at a time. It stands on the gallery's page Trials.

/// <summary>A card flies along a curve and shrinks on its way, each time it is shown.</summary>
public sealed class TestFunScript : Component
{
    /// <summary>Where the curve begins, what it bends towards and where it ends, from the middle.</summary>
    private static readonly Vector2[] vectors = [new(-220, -60), new(0, 190), new(220, -60)];

    private CommonNormalCard target = null!;

    public float scaleEndValue { get; set; } = .3f;
    public Vector2 initScale { get; set; } = new(.8f);

    protected override void OnEnabled() => Again();

    public void Again()
    {
        InitCard();
        MoveCard();
    }

    public void InitCard()
    {
        if (target.Data == null)
        {
            var card = Table.Get<TableSkill>().GetRowByIndex(0);
            target.SetSkill(card, index: 0, CardSettingOption.None, setGrade: 1);
        }
        target.Box.Position = vectors[0];
        target.Box.Scale = initScale;
    }

    public void MoveCard()
    {
        var from = Box.PointAt(new(.5f));
        target.MoveCard(from + vectors[0], from + vectors[1], from + vectors[2], Eases.InCubic, .42f);
        target.SetScale(scaleEndValue, .42f, Eases.InQuad);
    }
}

/// <summary>Shakes the whole picture.</summary>
public sealed class CameraTest : Component
{
    public float Seconds { get; set; } = .5f;
    public float Strength { get; set; } = 12;
    public int Vibrato { get; set; } = 12;

    public void OnClickCameraShake() => Object.GetInParents<GalleryTrials>()!.Object.Shake(Seconds, Strength, Vibrato);
}

/// <summary>Shows a developer the number of the account that is signed in.</summary>
[UIResourceKey("MasterLogin_Popup")]
public sealed class MasterLogin_Popup : UIBasePopup
{
    private TextField MasterId = null!;
    private SceneObject MasterLoginRoot = null!;

    public string loginUpAnimationName { get; set; } = "Login_Up";

    public override void OnPush()
    {
        base.OnPush();
        MasterLoginRoot.Box.Position = Vector2.Zero;
        MasterId.Text = $"{PlayerOrNone?.UserId ?? 0}";
    }

    public void OnClickInput() => UIAnimation?.Play(loginUpAnimationName);

    public void OnClickConfirm()
    {
        if (MasterId.Text.Length > 0) Close();
    }
}

/// <summary>Keeps the account number and the server that a developer chose.</summary>
public sealed class EditorLoginWindow : Component
{
    private const string Account = "EditorLoginWindow.strAccountName", Server = "EditorLoginWindow.selectedServer";
    private TextField _account = null!;
    private DropDown _servers = null!;

    private static Preferences Kept => World.Current.Device.Preferences;

    public string strAccountName { get => Kept.Text(Account); set => Kept.Set(Account, value); }
    public int selectedServer { get => Kept.Number(Server); set => Kept.Set(Server, value); }

    protected override void OnFirstFrame()
    {
        _account.Text = strAccountName;
        _servers.SetSilently(selectedServer);
    }

    public void Connect()
    {
        strAccountName = _account.Text;
        selectedServer = _servers.Value;
        Kept.Save();

        if (!long.TryParse(strAccountName, CultureInfo.InvariantCulture, out long number))
        {
            Log.Warning("AccountSeq 에 long타입 숫자만 입력하세요.");
            return;
        }

        User.Instance.Account.sequenceID = number;
        Log.Info($"AccountName: {strAccountName} | SequenceID: {number}");
        Object.SetActive(false);
    }
}

/// <summary>The page itself.</summary>
public sealed class GalleryTrials : Component
{
    public void OpenMasterLogin() => UIManager.Instance.PushPopup<MasterLogin_Popup>();
}
