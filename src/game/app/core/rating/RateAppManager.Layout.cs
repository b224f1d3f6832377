/*
 * Builds the rating dialog: a row of stars, a button to send the rating, and two ways to put the
 * question off. Each star calls ChangeRating, which lights the gold stars and shows the send
 * button; that button starts hidden, so nothing can be sent before a star is chosen.
 */
namespace Zavo;

public sealed partial class RateAppManager
{
    private const float StarSize = 72;

    /// <summary>
    /// Filled by Star while the constructor lays out the row; ChangeRating needs every place taken.
    /// </summary>
    private readonly Icon[] goldStars = new Icon[Stars];
    private readonly Button rateAppBtn;

    public RateAppManager() : base(Translation.GetText("rate-title"))
    {
        Name = nameof(RateAppManager);
        Body =
        [
            new Column
            {
                Name = "BottomPanel", Gap = 24,
                Content =
                [
                    new Row { Name = "Panel", Gap = 8, Gather = 0.5f, Content = [.. Enumerable.Range(0, Stars).Select(Star)] },
                    new Button(Translation.GetText("rate-give"), ButtonKind.Main, clicked: RedirectUserToRate)
                    {
                        Name = "RateAppButton",
                    }.As(out rateAppBtn).Hidden(),
                ],
            },
        ];
        Buttons =
        [
            new Button(Translation.GetText("rate-never"), clicked: DontAskAgain) { Name = "DontAskButton" },
            new Button(Translation.GetText("rate-later"), clicked: RemindLater) { Name = "RemindMeButton" },
        ];
    }

    /// <summary>
    /// The index counts from 0, the names from 1: index 3 makes "StarWhite4", and a click on it
    /// gives a rating of 4. The gold icon lies over the quiet one, so showing or hiding it is
    /// enough to change the star.
    /// </summary>
    private Button Star(int index) => new(kind: ButtonKind.Quiet, clicked: () => ChangeRating(index))
    {
        Name = $"StarWhite{index + 1}", Width = 104, Height = 104, Padding = 0,
        Content =
        [
            new Icon(Icons.Star, Look.Quiet) { Width = StarSize, Height = StarSize, Anchor = Anchor.Centre },
            new Icon(Icons.Star, Look.Premium)
            {
                Name = $"StarGold{index + 1}", Width = StarSize, Height = StarSize, Anchor = Anchor.Centre, IsFilled = true,
            }.As(out goldStars[index]).Hidden(),
        ],
    };
}
