using Vantor.Model;
using static Vantor.Model.Define;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What things are worth in diamonds: what the shop asks for them, or what it takes to make them.</summary>
public sealed class Worths
{
    private readonly Dictionary<(ITEM_TYPE, string), double> _each = new() { [(ITEM_TYPE.ITEM_TYPE_CASH, "0")] = 1 };

    public Worths(Content content)
    {
        var offers = content.Rows<ShopData>().Where(p => p["DailyReward"].Length == 0).Select(p => (Thing: p["Reward"], Count: 1L, Price: p["Currency"]))
            .Concat(content.Rows<CraftItemData>().Select(r => (Thing: r["Reward"], Count: 1L, Price: r["Material"])))
            .Concat(from box in content.Rows<CommonRandomboxSettingData>()
                    from draw in content.Rows<GachaShopData>()
                    where draw["RewardProb"] == box["RewardProb"]
                    select (Thing: $"타입:랜덤박스,아이디:{box["ID"]},수량:1", Count: (long)DslUtil.Number(draw["Count"]), Price: draw["Currency"]))
            .Where(o => o.Price is not ("" or "-1")).Select(o => (Things: DslUtil.ParseItemForm(o.Thing), o.Count, o.Price)).Where(o => o.Things is [{ itemValue: > 0 }] && o.Count > 0).ToList();
        // What is made of things that are made themselves is known after them.
        for (int i = 0; i < 4; i++)
            foreach (var (things, count, price) in offers)
                if (Of(price) is { } worth && (things[0].itemType, things[0].itemId) is var thing) _each.TryAdd(thing, worth / (things[0].itemValue * count));
    }

    /// <summary>None when something among them has no price anywhere.</summary>
    public double? Of(string items)
    {
        double sum = 0;
        foreach (var item in DslUtil.ParseItemForm(items))
            if (_each.TryGetValue((item.itemType, item.itemId), out var each)) sum += each * item.itemValue; else return null;
        return sum > 0 ? sum : null;
    }
}
