namespace Vantor.Client;

/// <summary>A snack as lists, questions and results show it: picture, name and stars.
/// The book shows what is not known yet as a shadow with a lock.</summary>
public sealed class SnackInfo : ScrollItem
{
    private Image _snackImage = null!, _silhouetteImage = null!;
    private InstanceBuffNameController _nameController = null!;
    /// <summary>A light for each grade.</summary>
    private SceneObject[] _goEff = [];
    private ClipPlayer _animation = null!;
    private SceneObject _snack = null!, _silhouette = null!;
    private SceneObject? _lockObject;

    [NotCloned] private Action<int>? _onClick;
    public string currentSnackId { get; private set; } = "";

    /// <summary>One snack by itself, which a tap doesn't touch.</summary>
    /// <param name="isLit">it shines by its grade</param>
    public void Show(InstanceBuffData snack, bool isLit = true) =>
        SetUp(-1, snack, onClick: null, isSilhoutte: false, isEffect: isLit);

    public void SetUp(int index, InstanceBuffData instanceBuff, Action<int>? onClick, bool isSilhoutte, bool isEffect)
    {
        _index = index;
        currentSnackId = instanceBuff.Id;
        _nameController.SetUp(instanceBuff);
        _lockObject?.SetActive(false);
        foreach (var light in _goEff) light.SetActive(false);
        _snackImage.SetSprite("Atlas_InstanceBuff", instanceBuff.Resources);
        _silhouetteImage.SetSprite("Atlas_InstanceBuff", instanceBuff.Resources);
        _silhouette.SetActive(isSilhoutte);
        _snack.SetActive(!isSilhoutte);
        if (isSilhoutte) return;

        _onClick = onClick;
        if (isEffect) _goEff.ElementAtOrDefault(instanceBuff.Grade)?.SetActive(true);
    }

    public void OnClickSnack() => _onClick?.Invoke(_index);
    public void RemoveEffect() => _animation.Play("SnackFadeOut");

    public void SetLock(bool value)
    {
        _silhouette.SetActive(value);
        _snack.SetActive(!value);
        _lockObject?.SetActive(value);
    }

    public void OnClickLock() => _ = Explain(currentSnackId);

    private static async Task Explain(string snackId) =>
        (await UIManager.Instance.PushPopupAsync<SnackUnlockPopup>())?.Setup(snackId);
}

public static partial class util
{
    /// <summary>A snack has joined the run: the better it is, the richer it sounds.</summary>
    public static void PlaySnackSound(InstanceBuffData snack)
    {
        if (snack.Grade is >= 0 and <= 3) SoundManager.Instance.PlayFx($"FX_get_snack_grade_{snack.Grade}.wav");
    }
}
