namespace Zavo;

public sealed class NewsFeedCallToAction
{
    /// <summary>The page that the item's button opens, one of <see cref="UIConstants.Screen"/>.</summary>
    public int ScreenID { get; set; }
}
