using System.Collections;

namespace Vantor.Client;

/// <summary>A page of the gallery: the small parts that a view binds by itself. What needs a value gets it here.</summary>
public sealed class GalleryParts : UIViewController
{
    public readonly UIProperty<string> words = new();
    public readonly UIProperty<Sprite> picture = new();
    private CurrencyButton _price = null!;
    private SceneObject[] _shown = [];
    private bool _canPay;

    protected override void OnFirstFrame()
    {
        words.Value = "From a field";
        picture.Value = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))?["prop_lantern"];
        var click = World.Assets.Get<SoundClip>("FX_sound/FX_Badge_Get.ogg");
        Object.GetInChildren<ButtonAction>()!._btnSound = new() { audioClip = click };
        Run(Pay());
    }

    private IEnumerator Pay()
    {
        var price = new ItemForm { itemType = Define.ITEM_TYPE.ITEM_TYPE_GOLD, itemId = "0", itemValue = 1200 };
        while (true)
        {
            _price.Setup(price, _canPay, "");
            _canPay = !_canPay;
            yield return Wait.Seconds(2);
        }
    }

    /// <summary>Hides a part and shows it again: that is when most of them begin.</summary>
    public void Show(int part)
    {
        _shown[part].SetActive(false);
        _shown[part].SetActive(true);
    }

    public void Turn(int part) => _shown[part].SetActive(!_shown[part].ActiveSelf);

    /// <summary>A spark that is made for one clip.</summary>
    public void Once()
    {
        var pools = GlobalPoolManager.Get;
        if (!pools.ContainsPool("parts_once")) pools.RegisterGameObjectPool("parts_once", Object.FindDeep("Passing")!, 1);
        pools.Acquire("parts_once", Object)?.SetActive(true);
    }
}
