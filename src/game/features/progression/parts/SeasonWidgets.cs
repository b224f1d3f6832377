/*
 * Holds the small building blocks that the season pages share: texts, pictures, tallies, the
 * wording of rewards, countdowns and a gliding scroll. Most are plain factories that return a new
 * widget for the caller to place. Both season countdowns go through TellEnd, which differs only in
 * the time left and the words it is given. GlideTo first waits for the layout and then moves the
 * list.
 */
namespace Zavo;

/// <summary>What the pages of the long game have in common.</summary>
internal static class SeasonWidgets
{
    /// <summary>Of the bars of season pass and objectives.</summary>
    public static readonly Colour ProgressGreen = Colour.Hex("#95FF79");

    public static readonly TextStyle QuietBody = Look.Body with { Colour = Look.Quiet };

    private static CustomerDataController Store => CustomerDataController.Instance;

    /// <summary>Says when the season ends. Its page knows no other one, so the way goes on at home then.</summary>
    public static void TellSeasonEnd(Text text) =>
        TellEnd(text, static () => Store.MinorSeasonTimeLeft, static () => Store.GetBattlePassEndDate());

    /// <summary>
    /// Both the time and the words are read from the store again at each call, so the text follows
    /// a changed end date.
    /// </summary>
    public static void TellMajorSeasonEnd(Text text) =>
        TellEnd(text, static () => Store.MajorSeasonTimeLeft, static () => Store.GetMajorSeasonResetDate());

    public static void LeaveSeason() => Store.CallHome();

    public static Text Centred(string name, string words, TextStyle style, int lines = 1) =>
        new(words, style) { Name = name, Align = 0.5f, MaxLines = lines };

    public static Image Square(string name, float side, Picture? picture = null) =>
        new(picture) { Name = name, Width = side, Height = side, WaitsForPicture = true, Anchor = Anchor.Centre };

    /// <summary>
    /// The resource path serves as the name of the widget too.
    /// </summary>
    public static Image Drawn(string picture, float side) => Square(picture, side, Resources.Load<Picture>(picture));

    public static Image Crest(int divisionID, float side)
    {
        Image crest = Square("Crest", side);
        // Crests are numbered one higher than divisions: division 0 asks for crest 1.
        UIController.Instance.LoadDivisionCrest(crest, divisionID + 1);
        return crest;
    }

    public static Image OwnBadge(float side)
    {
        Image badge = Square("ClubBadge", side);
        _ = BadgeImage.Show(ZavoController.Zavoaccount.Club.BadgeID, badge);
        return badge;
    }

    /// <summary>
    /// Grow = 1 lets tallies side by side share the width evenly, as the three in Record do.
    /// </summary>
    public static Column Tally(string name, string number, string label, Colour? colour = null) => new()
    {
        Name = name, Gap = 0, Grow = 1,
        Content =
        [
            Centred("Value", number, Look.Figure with { Colour = colour ?? Look.Ink }),
            Centred("Label", label, Look.Small with { Size = 24 }),
        ],
    };

    public static Row Record(int wins, int draws, int losses) => new()
    {
        Name = "Record", Anchor = Anchor.TopEdge,
        Content =
        [
            Tally("Wins", Helpers.FormatNumberString(wins), Translation.GetText("zavo_won"), Look.Good),
            Tally("Draws", Helpers.FormatNumberString(draws), Translation.GetText("zavo_drawn")),
            Tally("Losses", Helpers.FormatNumberString(losses), Translation.GetText("zavo_lost"), Look.Bad),
        ],
    };

    /// <summary>
    /// The content may hold null, so a caller can write a condition right in the list.
    /// </summary>
    public static Card Inset(string name, params Widget?[] content) =>
        new() { Name = name, Fill = Look.Raised.WithAlpha(0.55f), Floats = false, Content = content };

    /// <summary>Empty for what has no amount.</summary>
    public static string AmountOf(RewardItem? reward) =>
        reward?.GetRewardAmount() is >= 1 and var amount ? Helpers.FormatNumberString(amount) : "";

    /// <summary>
    /// False for null, since a type pattern does not match it.
    /// </summary>
    public static bool IsMoney(RewardItem? reward) => reward is FreeCurrencyReward or PremiumCurrencyReward;

    /// <summary>A pack is called by its own name.</summary>
    public static string NameOf(RewardItem reward) =>
        reward is PackReward { PackID: { } pack } ? PackName(pack) : reward.GetName();

    /// <summary>
    /// What follows a '#' is not part of the name: "Gold#3" looks up "zavo-gold-pack-name".
    /// </summary>
    public static string PackName(string pack) => Translation.GetText($"zavo-{pack.Split('#')[0].ToLowerInvariant()}-pack-name");

    /// <summary>From the next frame on, when the list has its sizes, at an even pace.</summary>
    public static void GlideTo(this ScrollView list, Widget row, float seconds) =>
        Tween.Delay(list.Scrolled!, 0, purpose: "glide", action: () =>
        {
            // The place of the row and the furthest position are only right once new or moved rows
            // have been laid out, so this comes before both are read.
            InterfaceHost.Layout();
            Rect place = list.PlaceOf(row);
            // A level list scrolls along X, another along Y. The target stops at the end of the
            // list: a row at 900 with a MaxPosition of 700 gives 700.
            float from = list.ScrollPosition, to = Math.Min(list.IsLevel ? place.X : place.Y, list.MaxPosition);
            Tween.Run(list.Scrolled!, seconds, t => list.ScrollPosition = float.Lerp(from, to, t), Ease.Line, purpose: "glide");
        });

    /// <summary>
    /// Puts a countdown on the text itself, so that the two live together.
    /// </summary>
    private static void TellEnd(Text text, Func<TimeSpan> left, Func<string> words)
    {
        // What stands beside would else move a little with every second.
        text.Style = text.Style with { Figures = true };
        // The countdown's own value is ignored; words() is asked anew at each tick. LeaveSeason is
        // handed over for the moment when the time has run out.
        text.Add(new Countdown(left, _ => text.Value = words(), LeaveSeason));
    }
}
