/*
 * Shows one price button for each ButtonState, a gold amount that can be changed, two clocks and
 * two stats. OnFirstFrame fills them once; Add and Wait then change the amount and restart the
 * short clock.
 */
namespace Vantor.Client;

/// <summary>A page of the gallery: prices that can and can't be paid, amounts that change, clocks that run.</summary>
public sealed class GalleryNumbers : Component
{
    private ButtonController[] _prices = [];
    private CurrencyAnimation _change = null!;
    private TextChangeEffect _gold = null!;
    private TimeTracker _days = null!, _seconds = null!;
    private CharacterStat[] _stats = [];
    private Label _news = null!;
    private long _amount = 1200;

    protected override void OnFirstFrame()
    {
        var price = new ItemForm { itemType = Define.ITEM_TYPE.ITEM_TYPE_GOLD, itemId = "0", itemValue = 1500 };
        // _prices needs an entry for each value of ButtonState, or the index runs out of range.
        foreach (var (i, state) in Enum.GetValues<ButtonState>().Index())
            _prices[i].Setup(state, price, state.ToString(), isFormat: true);
        _gold.SetNum(_amount, _amount, 0, isCurrency: true);
        _days.SetTargetTimeUtc(Now.AddDays(10));
        // Subscribed once here and not in Wait, so repeated waits don't add more marks for one
        // end.
        _seconds.OnComplete += () => _news.Text += "!";
        _stats[0].Setup(EquipmentBasicStatusType.Attack, 120, 100);
        _stats[1].Setup(EquipmentBasicStatusType.Defence, 40, 40);
    }

    public void Add(int amount)
    {
        // PlayAni takes the new amount first, SetNum the old one. Add(300) at 1200 gives (1500,
        // 1200) and (1200, 1500), so _amount may change only afterwards.
        _change.PlayAni(_amount + amount, _amount);
        _gold.SetNum(_amount, _amount + amount, 1, isCurrency: true);
        _amount += amount;
    }

    public void Wait() => _seconds.SetTargetTimeUtc(Now.AddSeconds(3));
}
