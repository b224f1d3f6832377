namespace Zavo;

/// <summary>The place for promotions. None is ever put here.</summary>
public sealed class PromoScreen : BaseScreenUI
{
    public static Widget Create()
    {
        var page = new Widget { Content = [ShopPage.EmptyShelf()] };
        page.Add(new PromoScreen { ScreenID = UIConstants.Screen.Promo, HasTooltip = false });
        return page;
    }

    protected override void OnCreated() => SetupScreen();
}
