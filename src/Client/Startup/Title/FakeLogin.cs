namespace Vantor.Client;

/// <summary>The developer's way in, in place of the sign-in buttons: any name, and the address of the server to try.</summary>
public sealed class FakeLogin : Component
{
    private const string Id = "STRING_ID", Ip = "STRING_IP", Port = "STRING_PORT", Preset = "FAKE_LOGIN_STRING";

    private TextField _idText = null!, _ipText = null!, _portText = null!;

    private static Preferences Kept => World.Current.Device.Preferences;

    public void SetUp()
    {
        _idText.Text = Kept.Text(Id);
        _ipText.Text = Kept.Text(Ip);
        _portText.Text = Kept.Text(Port);
        AppTracker.SendEvent(APP_EVENT.Login_UI_Show);
    }

    /// <summary>The development server, where one signs in with the name.</summary>
    public void OnClickDev() => Choose("Dev", BuildSetting.Instance.DevHost, "443");
    /// <summary>This machine, which takes the name as it is.</summary>
    public void OnClickLocal() => Choose("Local", "127.0.0.1", BuildSetting.Instance.LocalPort);

    private void Choose(string preset, string host, string port)
    {
        Kept.Set(Preset, preset);
        _ipText.Text = host;
        _portText.Text = port;
    }

    public void GameStart()
    {
        if (_idText.Text.Length == 0)
        {
            MessageBoxConfirm.Notify("ID를 입력해주세요!");
            return;
        }
        Kept.Set(Ip, _ipText.Text);
        Kept.Set(Port, _portText.Text);
        Kept.Set(Id, _idText.Text);
        Kept.Save();
        if (Data.SkipAuth) Start();
        else _ = RequestAuthenticate();
    }

    private static void Start() => NetworkManager.Instance.Request("outgame/start", Auth.StartRequest());

    private async Task RequestAuthenticate()
    {
        try
        {
            await Auth.Instance.RequestAuthenticate("test", _idText.Text, null);
            Start();
            AppTracker.SendEvent(APP_EVENT.Login_Complete);
        }
        catch (Exception e)
        {
            foreach (var failure in SignInFailure.PartsOf(e)) SignInFailure.Tell(failure);
        }
    }
}
