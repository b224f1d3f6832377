namespace Zavo;

/// <summary>A page behind one of the shop's tabs. It is drawn when it is made, and again in another language.</summary>
public abstract class ShopPage : BaseScreenUI
{
    public const string Title = "zavo-tut-splash-title-shop";

    /// <summary>What the top bar and the tabs leave of the window.</summary>
    protected static readonly Edges Room = (Look.PageMargin, TopBar.Height + Look.Gap, Look.PageMargin, 40);

    protected ShopPage(UIConstants.Screen screen, string visitEvent = "")
    {
        (ScreenID, TitleKey, VisitEvent) = (screen, Title, visitEvent);
        (HasTooltip, ReloadDel) = (false, RefreshUI);
    }

    protected static ShopController Catalogue => ZavoController.Instance.ShopLoader.Controller;

    public abstract void RefreshUI();

    protected override void OnCreated()
    {
        SetupScreen();
        Hear<UpdateTranslations>(UpdateTranslationLanguage);
        RefreshUI();
    }

    /// <summary>Sorts the catalogue's own list.</summary>
    public static List<Product> SmallestFirst(ProductCategory category)
    {
        List<Product> products = Catalogue.GetProductsByCategoryName($"{category}");
        products.Sort(static (one, other) => one.Quantity.CompareTo(other.Quantity));
        return products;
    }

    public static Column EmptyShelf() => new()
    {
        Name = "Empty", ContentAnchor = Anchor.TopCentre,
        Content = [Notice.Empty(Translation.GetText("shop-empty"), Translation.GetText("shop-empty-words"), icon: Icons.Shop)],
    };

    private void UpdateTranslationLanguage(UpdateTranslations _) => RefreshUI();
}
