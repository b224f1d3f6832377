/*
 * Shows the club's season: crest, title, record, games, points and three progress bars. Create
 * builds the widgets; OnCreated fills them and subscribes to two events. A division update runs
 * Fill, which reads the data again, sets the bars and ends with WriteTexts. A change of
 * translations runs WriteTexts alone, which uses the thresholds stored by Fill, so Fill has to
 * come first.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>How the season in the division stands, on a bar in three stretches: to safety, to promotion, to the title.</summary>
public sealed class DivisionInfoPanel : MenuPart
{
    private readonly Stretch survival = new("Survival", Look.Information), promotion = new("Promotion", Look.Good),
        champions = new("Champions", Look.Premium);

    private readonly Text divisionTitle, currentPointsText, gamesLabel, games;
    private readonly Image crest;
    private readonly Row seasonRecord;
    /// <summary>
    /// Null if the division has no metadata; the thresholds then count as 0 and the three stretches
    /// are hidden.
    /// </summary>
    private DivisionDataObject? divisionData;
    private float survivalPoints, promotionPoints, championPoints, currentPoints;

    /// <summary>
    /// The fields are assigned through As while the tree is being built, so the constructor passes
    /// the finished panel out and Create attaches this object to it.
    /// </summary>
    private DivisionInfoPanel(out Widget panel) => panel = new Card
    {
        Name = "DivisionInfoPanel", Gap = 24,
        Content =
        [
            new Row
            {
                Name = "League", ContentAnchor = Anchor.MiddleLeft, Gap = 12,
                Content =
                [
                    Square("Crest", 120).As(out crest),
                    new Text("", Look.Section with { Capitals = true }) { Name = "DivisionTitle", Grow = 1 }
                        .As(out divisionTitle),
                    new Row { Name = "SeasonRecord", Width = 320 }.As(out seasonRecord),
                    new Column
                    {
                        Name = "Games", Width = 200, Gap = 0,
                        Content =
                        [
                            Centred("Value", "", Look.Figure).As(out games),
                            Centred("Label", "", Look.Small with { Size = 24, Capitals = true }).As(out gamesLabel),
                        ],
                    },
                    new Text("", Look.Figure with { Colour = Look.Accent, Capitals = true }) { Name = "CurrentPoints" }
                        .As(out currentPointsText),
                ],
            },
            new Row { Name = "Stats", Content = [survival, promotion, champions] },
        ],
    };

    private static UsersDivision Division => ZavoController.Zavoaccount.Division;

    public static Widget Create() => new DivisionInfoPanel(out Widget panel).On(panel);

    protected override void OnCreated()
    {
        // Fills the panel at once instead of waiting for the first event; null will do, as the
        // argument isn't read.
        Fill(null);
        Hear<UpdateDivisionInfo>(Fill);
        Hear<UpdateTranslations>(WriteTexts);
    }

    private void Fill(UpdateDivisionInfo? _)
    {
        divisionData = ZavoMetaData.GetDivisionDataByID(Division.DivisionID);
        (survivalPoints, promotionPoints) = (divisionData?.MidTableCriteria ?? 0, divisionData?.PromoCriteria ?? 0);
        (championPoints, currentPoints) = (divisionData?.ChampionCriteria ?? 0, Division.TotalPoints);
        // The crest is asked for by ID plus one: division ID 4 loads crest 5.
        UIController.Instance.LoadDivisionCrest(crest, Division.DivisionID + 1);

        // A threshold of 0 means there is no safety to reach, so the bar starts with promotion.
        survival.SetActive(survivalPoints != 0);
        // IDs count from zero, so with ten divisions ID 9 is the last and has no promotion
        // stretch.
        promotion.SetActive(divisionData != null
            && ZavoMetaData.MetaData.DivisionData.Divisions.Count != Division.DivisionID + 1);
        champions.SetActive(divisionData != null);
        // Each stretch begins where the one before it ends. With thresholds 10 and 18 and a club
        // on 14 points, survival is full and promotion is at (14 - 10) / (18 - 10), or half.
        survival.Show(0, survivalPoints, currentPoints);
        promotion.Show(survivalPoints, promotionPoints, currentPoints);
        champions.Show(promotionPoints, championPoints, currentPoints);
        WriteTexts(null);
    }

    private void WriteTexts(UpdateTranslations? _)
    {
        divisionTitle.Value = Translation.WithNumber("zavo-division", ZavoController.Zavoaccount.DivisionNumberNormalised);
        survival.Write("zavo-survival", survivalPoints);
        promotion.Write("zavo-promotion", promotionPoints);
        champions.Write("zavo-champions", championPoints);
        // The tallies are made anew on each call, so both the numbers and the translated letters
        // are current.
        seasonRecord.Replace(
            Tally("Wins", $"{Division.Wins}", Translation.GetText("w")),
            Tally("Draws", $"{Division.Draws}", Translation.GetText("d")),
            Tally("Losses", $"{Division.Losses}", Translation.GetText("l")));
        gamesLabel.Value = Translation.GetText("zavo-games-text");
        // Without division data nothing follows the slash, as in "5/".
        games.Value = $"{Division.GetGamesPlayed()}/{divisionData?.TotalGames}";
        currentPointsText.Value = $"{Division.TotalPoints}{Helpers.PointsUnit(Division.TotalPoints)}";
    }

    /// <summary>
    /// One stretch of the bar with its marker and caption. Show sets the progress and Write the
    /// words, so new translations leave the progress untouched.
    /// </summary>
    private sealed class Stretch : Column
    {
        private readonly Platform.ProgressBar bar;
        private readonly Disc reached, plain;
        private readonly Text label, threshold;

        public Stretch(string name, Colour colour)
        {
            (Name, Grow, Gap) = (name, 1, 4);
            AddChild(new Row
            {
                Gap = 8, ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Platform.ProgressBar { Name = "Fill", Fill = colour, Grow = 1 }.As(out bar),
                    new Disc(Icons.Check, colour, 48) { Name = "Reached" }.As(out reached),
                    new Disc(Icons.Flag, Look.Quiet, 48) { Name = "Marker" }.As(out plain),
                ],
            });
            AddChild(new Row
            {
                Name = "Status", Gather = 1, Gap = 12,
                Content =
                [
                    new Text("", Look.SmallStrong with { Colour = colour, Capitals = true }) { Name = "Label" }.As(out label),
                    new Text("", Look.SmallStrong with { Capitals = true }) { Name = "Threshold" }.As(out threshold),
                ],
            });
        }

        public void Show(float from, float to, float points)
        {
            // Testing for the end first keeps the value at 1 beyond the threshold. It also spares
            // a division by zero when both ends and the points are 0.
            bar.Value = points >= to ? 1 : (points - from) / (to - from);
            reached.SetActive(points >= to);
            // The opposite of the test above, so the flag gives way to the check mark exactly at
            // the threshold.
            plain.SetActive(points < to);
        }

        /// <summary>
        /// The points written here are the stretch's threshold, not what the club has.
        /// </summary>
        public void Write(string key, float points) =>
            (label.Value, threshold.Value) = (Translation.GetText(key), $"{points} {Translation.GetText("pts")}");
    }
}
