/*
 * Shows one reward of a club level as a row, with a sign or picture on the left and a title over a
 * value on the right. The factory methods set the name and the sign, and the drawing methods and
 * SetMatchCashMultiplier fill in the texts for a level afterwards. Nothing ties a widget to its
 * filling method, so the caller must pair them, as ClubLevelInfoModal does.
 */
namespace Zavo;

/// <summary>One thing that a club level brings, with its picture.</summary>
public sealed class ClubLevelReward : Row
{
    /// <summary>By the exchange's index.</summary>
    private static readonly string[] exchangeTitleOptions =
        ["zavo-challenge-exchange", "qev-card-Green", "qev-card-Blue", "qev-card-Purple", "qev-card-Gold"];

    private readonly Image crest;
    private readonly Text title, value;

    /// <summary>
    /// Sign and crest share one box. The stadium passes no sign and has only the crest, while
    /// training and cash never load a crest and show only their sign.
    /// </summary>
    private ClubLevelReward(string name, Disc? sign)
    {
        (Name, Gap, ContentAnchor) = (name, 16, Anchor.MiddleAcross);
        AddChild(new Widget
        {
            Width = 120, Height = 80, Content = [sign, new Image { WaitsForPicture = true, Name = "ImageCrest" }.As(out crest)],
        });
        AddChild(new Column
        {
            Gap = 2, Grow = 1,
            Content =
            [
                new Widget
                {
                    Name = "TitleBG",
                    Content = [new Text("", Look.Small with { Capitals = true }) { Name = "Title", MaxLines = 2 }.As(out title)],
                },
                new Text("", Look.SmallStrong with { Size = 24, Capitals = true }) { Name = "Value", MaxLines = 2 }.As(out value),
            ],
        });
    }

    public static ClubLevelReward Stadium() => new("StadiumReward", null);

    public static ClubLevelReward Training() => new("TrainingReward", new Disc(Icons.Bolt, Look.Premium, 76));

    public static ClubLevelReward Exchange() => new("ExchangeReward", new Disc(Icons.Swap, Look.Information, 76));

    /// <summary>
    /// The initializer runs after the constructor and sets the style of the title built there, in
    /// place of the one with capitals.
    /// </summary>
    public static ClubLevelReward Cash() => new("CashReward", new Disc(Icons.Chart, Look.Good, 76))
    {
        title = { Style = Look.Small },
    };

    /// <param name="words">What a higher level is good for.</param>
    public void DrawStadiumReward(int level, string words = "")
    {
        AddressablesController.Instance.LoadStadiumImage(crest, level);
        title.Value = Translation.GetText("qev-stadium-level").Replace("{x}", $"{level}");
        value.Value = words;
        // Without words the value's line is hidden, so that it leaves no empty line under the
        // title.
        value.SetActive(words != "");
    }

    public void DrawTrainingRewards(int level)
    {
        title.Value = Translation.GetText("zavo-training-upgrade");
        value.Value = Translation.WithNumber("zavo-level-number", level);
    }

    /// <summary>Hides itself at a level that opens no exchange.</summary>
    public void DrawExchangeLevelRewards(int level)
    {
        // The table is asked with the level less one, so level 2 reads the entry for 1. If a level
        // opens several exchanges, only the first is shown.
        List<int> opened = StaticData.GetExchangeReward(level - 1);
        SetActive(opened.Count > 0);
        if (opened.Count > 0)
            DrawExchangeSpecificContent(opened[0]);
    }

    private void DrawExchangeSpecificContent(int exchange)
    {
        title.Value = Translation.GetText("zavo-new-exchange-type-unlocked");
        // The index must lie from 0 to 4, the range of the titles; 2, for example, gives
        // "qev-card-Blue".
        value.Value = Translation.GetText(exchangeTitleOptions[exchange]);
        // Index 0 loads no picture, so the swap sign stands for that exchange.
        if (exchange >= 1)
            UIController.Instance.LoadExchangeTypeImage(crest, exchange);
    }

    /// <summary>Hides itself at a level that pays no more than the one below.</summary>
    public void SetMatchCashMultiplier(int level)
    {
        // If levels 3 and 4 had the same multiplier, the widget for level 4 would be hidden. The
        // texts are set either way, so a hidden widget holds the right values too.
        SetActive(ZavoConstants.GetMatchCashMultipier(level) != ZavoConstants.GetMatchCashMultipier(level - 1));
        title.Value = Translation.GetText("zavo-cash-multiplier");
        value.Value = Writing.Percent(ZavoConstants.GetMatchCashMultipier(level));
    }
}
