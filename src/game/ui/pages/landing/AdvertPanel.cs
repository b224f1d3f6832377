/*
 * Shows an offer as a button with a coloured sign, a title and a few words, and a press leads to
 * the offer's screen. All makes the whole set, as the constructor is private. The panels come
 * without words, so Translate has to run before there is anything to read, and again after a
 * change of language.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>One offer of the landing page's carousel.</summary>
public sealed class AdvertPanel : QuonButton
{
    /// <summary>
    /// Stem of both texts: "advert-cash" is the title and "advert-cash-words" the words below it.
    /// </summary>
    private readonly string key;
    private readonly Colour colour;
    private readonly Text title, words;

    /// <summary>
    /// The screen is captured by the click handler and not kept in a field, so a panel's target is
    /// settled here.
    /// </summary>
    private AdvertPanel(string name, string key, Shape sign, Colour colour, Screen screen)
        : base(clicked: () => UIController.Instance.ChangeScreen(screen, backFunc: false))
    {
        (Name, this.key, this.colour) = (name, key, colour);
        Padding = (32, 20);
        AddChild(new Row
        {
            Gap = 24, ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                new Disc(sign, colour, 88) { Name = "Sign" },
                new Column
                {
                    Gap = 2, Grow = 1,
                    Content =
                    [
                        new Text("", Look.Section with { Size = 32 }) { Name = "Title" }.As(out title),
                        new Text("", Look.Small with { Size = 24 }) { Name = "Words", MaxLines = 2 }.As(out words),
                    ],
                },
                new Icon(Icons.Right, Look.Quiet) { Name = "On" },
            ],
        });
    }

    /// <summary>In the order of the carousel; the last one depends on there being a challenge.</summary>
    public static List<AdvertPanel> All() =>
    [
        new("Spotlight", "advert-spotlight", Icons.Star, Look.Premium, Screen.Spotlight),
        new("Credits", "advert-credits", Icons.Bolt, Look.Information, Screen.Coins),
        new("Cash", "advert-cash", Icons.Chart, Look.Good, Screen.Cash),
        new("RewardLadder", "advert-ladder", Icons.Gift, Look.Accent, Screen.EndofSeasonRewardLadder),
        new("Exchange", "advert-exchange", Icons.Swap, Look.Bad, Screen.PlayerExchangeOptions),
    ];

    public void Translate()
    {
        title.Value = Translation.GetText(key);
        words.Value = Translation.GetText(key + "-words");
    }

    protected override void Paint(Painter painter)
    {
        // The button paints itself first; the glow in the offer's colour then lies over it, at a
        // fifth of full strength and fading to nothing.
        base.Paint(painter);
        painter.Box(
            new Rect(Vector2.Zero, Size), Fill.Glow(
                colour.WithAlpha(0.20f), colour.WithAlpha(0), new Vector2(0, 0.5f), new Vector2(0.6f, 1.4f)), Corner);
    }
}
