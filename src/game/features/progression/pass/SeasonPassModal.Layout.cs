/*
 * Builds the page of the single-track season pass: a level bar and the time left in the frame, and
 * below them the scrolling levels with the final reward beside them. The row of levels starts
 * empty, and OnCreated fills it.
 */
namespace Zavo;

public sealed partial class SeasonPassModal
{
    private readonly Text timeRemaining;
    private readonly Image backgroundImage;
    private readonly ScrollView scrollContent;
    private readonly Row contentPanel;
    /// <summary>
    /// Stands outside the scroll view, which is why it stays in sight while the levels move.
    /// </summary>
    private readonly SeasonPassReward finalReward = SeasonPassReward.CreateFinal();
    private readonly XPOverflowSeasonPass overflow = new();

    private SeasonPassModal(out Widget page)
    {
        // The bar shows no time, as the page has its own text for it.
        Widget bar = LevelBar.Create(includeOverflowXP: true, showsTime: false);
        (bar.Width, bar.Margin) = (520, (0, 0, 24, 0));
        timeRemaining = new Text("", Look.BodyStrong) { Name = "TimeRemaining" };

        ModalFrame frame = ModalFrame.Page(bar, timeRemaining);
        // Taken out of the layout and moved to index 0, so that it lies behind the rest and takes
        // no room. The negative margin lets it reach 38 beyond the area of the content.
        frame.AddChild(new Image
        {
            Name = "Background", IgnoresLayout = true, Anchor = Anchor.Fill, Margin = -38, KeepsAspect = false,
            WaitsForPicture = true, Corner = Look.Corner,
        }.As(out backgroundImage)).SiblingIndex = 0;
        frame.AddChild(new Row
        {
            Name = "Content", Grow = 1, Margin = (0, 80, 0, 0),
            Content =
            [
                new ScrollView
                {
                    Name = "Levels", IsLevel = true, Grow = 1, Scrolled = new Row { Gap = 16 }.As(out contentPanel),
                }.As(out scrollContent),
                finalReward.Element.Named("FinalReward"),
            ],
        });
        frame.AddChild(overflow);
        page = new Widget { Content = [frame] };
    }

    public static Widget Create() => new SeasonPassModal(out Widget page) { ModalID = UIConstants.Modal.SeasonPass }.On(page);
}
