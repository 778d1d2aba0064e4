namespace Vantor.Client;

/// <summary>What the shop offers.
/// While a store looks at the game, the tables that were made for it take the place of the others.</summary>
internal static class ShopTables
{
    public static ShopSettings Tabs => InReview<TableShopSettingReviewData>() ?? (ShopSettings)Table.Get<TableShopSettingData>();
    public static ShopProducts Products => InReview<TableShopReviewData>() ?? (ShopProducts)Table.Get<TableShopData>();
    public static ShopPackages Packages => InReview<TablePackageShopReviewData>() ?? (ShopPackages)Table.Get<TablePackageShopData>();

    private static T? InReview<T>() where T : class, IBaseTable, new() =>
        ServerDefine.IsReview && Table.Get<T>() is { Count: > 0 } own ? own : null;
}
