/*
 * Fills the gallery's scrolling pages from the tables. GalleryBook holds the common course: on the
 * first frame it reads the rows and gives the scroll its callbacks, then Show writes a row into a
 * GalleryEntry, and a tap comes back through OnTap to Open. The derived books choose the table and
 * the words. GalleryCards runs its own scroll, because its rows are card faces whose grade can be
 * switched.
 */
namespace Vantor.Client;

/// <summary>A page of the gallery: every card with its face and words, in each of its grades.</summary>
public sealed class GalleryCards : Component
{
    private InfiniteScroll _cards = null!;
    private int _grade = 1;

    protected override void OnFirstFrame()
    {
        var cards = Table.Get<TableSkill>().GetRows();
        _cards.OnFill = (i, row) =>
        {
            // Counts the grades that have an expression, so a card with three of them stays at 3
            // when grade 5 is asked for. This relies on the filled ones standing first.
            int highest = cards[i].SkillExprList.Count(grade => grade.Length > 0);
            var face = (CommonNormalCard)row;
            face.SetSkill(cards[i], i, CardSettingOption.None, Math.Min(_grade, highest), onclickCard: Enlarge);
        };
        _cards.InitData(cards.Count, firstSetting: true);

        // Takes the index that was given to SetSkill, not an id, and looks up the card in the same
        // list.
        void Enlarge(int card) =>
            UIManager.Instance.PushPopup<CommonCardPopup>()?.Setup(cards[card].Id, CardSettingOption.None, isSymbol: false);
    }

    /// <summary>
    /// The fill callback reads _grade each time it runs, so filling the same number of rows again
    /// is enough to change the faces.
    /// </summary>
    public void ShowGrade(int grade)
    {
        _grade = grade;
        _cards.InitData(_cards.ItemCount, firstSetting: false);
    }
}

/// <summary>A line of a book: a picture or a figure, a name, and what there is to say.</summary>
public sealed class GalleryEntry : ScrollItem
{
    private Image _picture = null!;
    private Puppet _figure = null!;
    private Label _name = null!, _words = null!;

    /// <summary>
    /// The name is a text key and is looked up here; the words must come ready to show.
    /// </summary>
    public void Show(string name, string words, Sprite? picture, PuppetData? figure = null)
    {
        _name.Text = StringHelper.GetString(name);
        _words.Text = words;
        // Picture and figure are both switched on every call, so an entry filled again shows
        // nothing of its former row.
        _picture.Object.SetActive(picture != null);
        _picture.Sprite = picture;
        _figure.Object.SetActive(figure != null);
        if (figure == null) return;
        _figure.Data = figure;
        // Figures taller than 92 are shrunk. One of height 46 would come to 2 and is held at 1, so
        // small ones are not enlarged.
        _figure.Box.Scale = new(Math.Min(1, 92 / figure.Height));
    }

    public void OnTap() => OnClick?.Invoke(this);
}

/// <summary>A page of the gallery: all monsters, snacks, buffs or equipment.</summary>
public abstract class GalleryBook<TRow> : Component
{
    private InfiniteScroll _entries = null!;

    protected abstract List<TRow> Rows { get; }
    protected abstract void Show(TRow row, GalleryEntry entry);

    /// <summary>A tap on an entry.</summary>
    protected virtual void Open(TRow row) { }

    protected Sprite? Picture(string atlas, string name) => World.Assets.Get<Atlas>(Atlas.Address(atlas))?[name];

    protected override void OnFirstFrame()
    {
        // Read once and shared by both callbacks, since an entry's index has meaning only in the
        // list it was filled from.
        var rows = Rows;
        _entries.OnFill = (i, entry) =>
        {
            // Remembered for the tap, which gets only the entry and finds the row by this index.
            entry._index = i;
            Show(rows[i], (GalleryEntry)entry);
        };
        _entries.OnClick = entry => Open(rows[entry._index]);
        _entries.InitData(rows.Count, firstSetting: true);
    }
}

public sealed class GalleryMonsters : GalleryBook<MonsterData>
{
    protected override List<MonsterData> Rows => Table.Get<TableMonster>().GetRows();

    protected override void Show(MonsterData row, GalleryEntry entry)
    {
        // A behaviour text that parses to null counts as no habits. Habits with the same words are
        // shown once.
        var habits = (DslUtil.ParseYamlEnemyBehaviour(row.Behavior) ?? [])
            .Select(Words)
            .Where(words => words.Length > 0)
            .Distinct();
        var text = $"{row.MinHp} - {row.MaxHp}  " + string.Join("  ", habits);
        // The figure goes by the last part of the path: "a/b/c" asks for "c".
        var figure = World.Assets.Get<PuppetData>(row.Sprite.Split('/')[^1]);
        entry.Show(row.Name, text, picture: null, figure);
    }

    /// <summary>What a monster means to do. Numbers that only a battle knows are question marks.</summary>
    private static string Words(Enemy_Behaviour habit)
    {
        // The first attack among the effects supplies the numbers; a habit without one has
        // question marks only.
        var hit = habit.Effects.Find(e => e.EffectType is EffectType.NormalAttack or EffectType.NormalAttackCount);
        // The known numbers come first and two marks follow: an attack with the single value 5
        // gives 5, ?, ?. The padding lets a text with more places than numbers still be formatted.
        object?[] numbers = [.. hit?.Effects ?? [], "?", "?"];
        var words = IntentionData.Ids(habit.Intention)
            .Where(id => id.Length > 0)
            .Select(id => StringHelper.GetStringFormat("의도설명_" + id, numbers));
        return string.Join(" ", words);
    }
}

public sealed class GallerySnacks : GalleryBook<InstanceBuffData>
{
    protected override List<InstanceBuffData> Rows => Table.Get<TableInstanceBuff>().GetRows();

    protected override void Show(InstanceBuffData row, GalleryEntry entry) =>
        entry.Show(row.Name, StringHelper.GetInstanceBuffDesc(row), Picture("Atlas_InstanceBuff", row.Resources));
}

public sealed class GalleryBuffs : GalleryBook<BuffData>
{
    protected override List<BuffData> Rows => Table.Get<TableBuff>().GetRows();

    protected override void Show(BuffData row, GalleryEntry entry)
    {
        var word = EnumUtil.GetDescription(row.Id);
        // The letters fill the places of values, as no buff is in play here.
        var description = StringHelper.GetStringFormat("버프설명_" + word, "X", "Y", "Z");
        entry.Show("버프이름_" + word, description, IcoBuff.PictureOf(World, row));
    }
}

public sealed class GalleryEquipment : GalleryBook<EquipmentData>
{
    protected override List<EquipmentData> Rows => Table.Get<TableEquipment>().GetRows();

    /// <summary>
    /// The description is looked up here because the entry translates only the name.
    /// </summary>
    protected override void Show(EquipmentData row, GalleryEntry entry) =>
        entry.Show(row.Name, StringHelper.GetString(row.Desc), Picture("Atlas_Equipment", row.Sprite));

    protected override void Open(EquipmentData row)
    {
        // The popup is given a piece of equipment, not a row, so one is made for display.
        var piece = util.GetDicionaryCardUserEquipment(row);
        UIManager.Instance.PushPopup<CommonCardPopup>()?.Setup(piece, CardSettingOption.None, isSymbol: false);
    }
}
