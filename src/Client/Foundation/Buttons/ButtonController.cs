using SkiaSharp;

namespace Vantor.Client;

public enum ButtonState { Normal = 0, InActive = 1, NotEnough = 2 }

/// <summary>A button with a text and, for prices, an amount with its icon.
/// It is grey when it can't be used; the amount is red when money lacks.</summary>
public sealed class ButtonController : Component
{
    private static readonly SKColor Grey = new(0xff595959), Orange = new(0xffb85b00), Red = new(0xffff5252);

    /// <summary>A text key of the view; it holds over what set-up gives.</summary>
    public string _key { get; set; } = "";
    private Button _btn = null!;
    private Label? _btnText, _currencyText;
    private Image? _currency, _currencyTextBackground;
    /// <summary>The line of the price below a text, which makes room when there is none.</summary>
    private SceneObject? _priceLine;
    private Atlas? _iconAtlas;
    /// <summary>What a click does; may be changed at any time.</summary>
    [NotCloned] public Action? _btnAction;

    public void Setup(ButtonState state, ItemForm item, string? key = null, bool isFormat = false, string? currencyKey = null)
    {
        if (_currencyText != null) _currencyText.Text = util.ToCurrency(item.itemValue);
        Setup(containCurrencyIcon: true, state, ItemRow(item), key, isFormat, currencyKey);
    }

    /// <summary>Offers something for a price: grey while it can't be had,
    /// with the amount in red while the player can't pay.</summary>
    public void Offer(ItemForm price, string? key = null, bool isOpen = true, bool isFormat = false)
    {
        var state = isOpen ? ButtonState.Normal : ButtonState.InActive;
        if (!Player.CanPay(price)) state = ButtonState.NotEnough;
        Setup(state, price, key, isFormat);
    }

    /// <summary>Nothing is left: the word stands in place of text and price.</summary>
    public void SellOut(string key)
    {
        Setup(containCurrencyIcon: false, ButtonState.InActive, itemData: null, key);
        // A button without a text of its own says it where the price stood.
        if (_currencyText != null) _currencyText.Text = _btnText == null ? StringHelper.GetString(key) : "";
        _currency?.Object.SetActive(false);
        _priceLine?.SetActive(false);
    }

    public void Setup(ButtonState state, CommonItemData? itemData) =>
        Setup(containCurrencyIcon: true, state, itemData);

    /// <param name="isFormat">the key is the text itself</param>
    public void Setup(
        bool containCurrencyIcon, ButtonState state, CommonItemData? itemData,
        string? key = null, bool isFormat = false, string? currencyKey = null)
    {
        _btn.Clicked = OnClick;
        if (!string.IsNullOrEmpty(key) && _btnText != null)
        {
            if (_key.Length > 0) _btnText.Text = StringHelper.GetString(_key);
            else _btnText.Text = isFormat ? key : StringHelper.GetString(key);
        }
        if (currencyKey != null && _currencyText != null) _currencyText.Text = StringHelper.GetString(currencyKey);
        if (containCurrencyIcon && itemData == null) return;

        _priceLine?.SetActive(true);
        if (containCurrencyIcon && _currency != null)
        {
            _currency.Object.SetActive(true);
            _currency.Sprite = _iconAtlas?[itemData!.Resource + "_Small"];
        }

        _btn.SetButtonGrayScale(state != ButtonState.Normal);
        if (_currencyTextBackground != null)
        {
            var dull = containCurrencyIcon ? Grey : SKColors.White;
            _currencyTextBackground.Color = state == ButtonState.Normal ? Orange : dull;
        }
        if (_currencyText != null) _currencyText.Color = state == ButtonState.NotEnough ? Red : SKColors.White;
        if (_btnText != null) _btnText.Color = SKColors.White;
    }

    public void OnClick() => _btnAction?.Invoke();

    /// <summary>Tokens are told apart by their id, all other kinds have one row.</summary>
    internal static CommonItemData? ItemRow(ItemForm item) => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_TOKEN
        ? Table.Get<TableCommonItemInfo>().Get((int)item.itemType, item.itemId)
        : Table.Get<TableCommonItemInfo>().Get((int)item.itemType);
}

/// <summary>A price with a look for when it can be paid and one for when it can't.</summary>
public sealed class CurrencyButton : Component
{
    private Atlas? _iconAtlas;
    private SceneObject _on = null!, _off = null!;
    private Label _currencyValueOn = null!, _currencyValueOff = null!;
    private Label? _textOn, _textOff;
    private Image _currencyIconOn = null!, _currencyIconOff = null!;

    /// <param name="currency">the amount; without one there is no icon either</param>
    public void Setup(bool isOn, string currency, string resource, string textKey)
    {
        _on.SetActive(isOn);
        _off.SetActive(!isOn);

        var (value, icon, label) = isOn
            ? (_currencyValueOn, _currencyIconOn, _textOn)
            : (_currencyValueOff, _currencyIconOff, _textOff);
        value.Text = currency;
        icon.Object.SetActive(currency.Length > 0);
        if (currency.Length > 0) icon.Sprite = _iconAtlas?[resource];
        if (label != null) label.Text = textKey.Length > 0 ? StringHelper.GetString(textKey) : "";
    }

    public void Setup(ItemForm? setting, bool isOn, string textKey)
    {
        if (setting == null)
        {
            Setup(isOn: false, currency: "", resource: "", textKey);
            return;
        }
        var icon = ButtonController.ItemRow(setting)?.Resource + "_Small";
        Setup(isOn, util.ToCurrency(setting.itemValue), icon, textKey);
    }
}
