namespace Vantor.Client;

/// <summary>Everything that a box can hold, with its chance. It reads the list that the server draws from.</summary>
[UIResourceKey("Prefab/Shop/Shop_ProbabilityInformation_Popup")]
public sealed class ShopProbabilityInformationPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    /// <summary>The chance of each grade, all its things together.</summary>
    private Label[] _probInfos = [];

    public void Setup(string prob)
    {
        // The best first, and of these the rarest; what is no equipment comes last.
        var rows = ShopRules.GetContent(prob).OrderByDescending(GradeOf).ThenBy(row => row.Prob).ToList();
        int all = rows.Sum(row => row.Prob);
        var grades = rows
            .GroupBy(GradeOf)
            .Select(grade => Total(grade.Key, 100.0 * grade.Sum(row => row.Prob) / all))
            .ToList();
        foreach (var (i, text) in _probInfos.Index()) text.Text = grades.ElementAtOrDefault(i) ?? "";

        _scroll.OnFill = (index, row) => ((ShopProbabilityInformationElement)row).Setup(rows[index], all);
        _scroll.InitData(rows.Count, firstSetting: false);
    }

    private static string Total(int grade, double percent)
    {
        var name = grade < 0 ? "아웃게임_상점_확률_기타" : $"공용스트링_장비등급_{grade}";
        return $"{StringHelper.GetString(name)}  {StringHelper.GetPercent(percent, "0.000")}";
    }

    /// <summary>-1 for all that is no equipment.</summary>
    private static int GradeOf(RewardProbData row) =>
        DslUtil.ParseItemForm(row.Reward) is [{ itemType: Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT } item, ..] ? item.GetGrade() : -1;
}

/// <summary>One thing that the box can hold.</summary>
public sealed class ShopProbabilityInformationElement : ScrollItem
{
    private ItemSlot _item = null!;
    private Label _textName = null!, _textPercent = null!;

    /// <param name="maxCount">the weights of all rows together, of which the row has its share</param>
    public void Setup(RewardProbData data, int maxCount)
    {
        if (DslUtil.ParseItemForm(data.Reward) is not [var reward, ..]) return;
        _item.SetItem(reward);
        _textName.Text = reward.GetName();
        _textPercent.Text = StringHelper.GetPercent(100.0 * data.Prob / maxCount, "0.00000");
    }
}
