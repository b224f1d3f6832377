/*
 * Shows the level in a ring, with the XP and a progress bar beside it. Create builds the widgets
 * and the behaviour together and joins them. Each time the bar is shown, OnEnabled starts to
 * listen, fills in the values and plays the clip. SetSeasonPassValues chooses between three views:
 * the bonus bucket, the last level, and the way to the next level.
 */
using static Zavo.SeasonPassRules;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The level of the season pass and the way to the next one.</summary>
public sealed class LevelBar : MenuPart
{
    private const string FillUpClip = "XPBarFillUp";

    private static readonly Colour maxLevelColour = new(0.5f, 0.5f, 0.5f, 1);

    private readonly Text levelText, xpText;
    /// <summary>
    /// Null when the bar was made without the time; OnCreated then starts no countdown.
    /// </summary>
    private readonly Text? timeRemaining;
    private readonly Platform.ProgressBar fill;

    /// <summary>
    /// One expression builds the tree and sets the fields on the way, through As and the assignment
    /// to timeRemaining.
    /// </summary>
    private LevelBar(bool showsTime, out Widget bar) => bar = new Row
    {
        Name = "LevelBar", ContentAnchor = Anchor.MiddleAcross, Gap = 20,
        Content =
        [
            new Panel(Look.Hollow)
            {
                // A corner of 44, half the side of 88, makes the panel a circle.
                Width = 88, Height = 88, Corner = 44, Edge = SeasonWidgets.ProgressGreen, EdgeWidth = 4,
                Content =
                    [SeasonWidgets.Centred("LevelNumber", "", Look.Section with { Weight = FontWeight.Bold }).As(out levelText)],
            },
            new Column
            {
                Grow = 1, Gap = 8,
                Content =
                [
                    new Row
                    {
                        Content =
                        [
                            new Text("", Look.BodyStrong with { Figures = true, Capitals = true }) { Name = "XPText", Grow = 1 }
                                .As(out xpText),
                            showsTime ? timeRemaining = new Text("", Look.SmallStrong) { Name = "TimeRemaining" } : null,
                        ],
                    },
                    new Platform.ProgressBar { Name = "Fill" }.As(out fill),
                ],
            },
        ],
    };

    /// <summary>
    /// Set by Create once the bar exists, since the player is added to the bar.
    /// </summary>
    public ObjectClipPlayer? Anim { get; private set; }

    /// <summary>At the last level a premium user sees his bonus bucket fill.</summary>
    public bool includeOverflowXP { get; init; }

    private bool ShowsBonus => includeOverflowXP && FillsBonus;

    public static Widget Create(bool includeOverflowXP, bool showsTime)
    {
        var behaviour = new LevelBar(showsTime, out Widget bar) { includeOverflowXP = includeOverflowXP };
        Platform.ProgressBar fill = behaviour.fill;
        // Despite its name the clip only fades the fill from 0.3 to full opacity; the length of
        // the bar is set by SetSeasonPassValues.
        bar.Add(behaviour.Anim =
            new ObjectClipPlayer(new ObjectClip(FillUpClip, 0.4f).Change(0.3f, 1, share => fill.Opacity = share)));
        return behaviour.On(bar);
    }

    /// <summary>
    /// The bonus is asked for first, because it concerns users at the last level, who would
    /// otherwise just see the maximum. The entry after the current level is read only below the
    /// maximum, where there is a next one.
    /// </summary>
    public void SetSeasonPassValues()
    {
        levelText.Value = $"{Pass.Level}";
        if (ShowsBonus)
            ShowProgress(XPInBucket, MaxOverflowXPAdded);
        else if (Pass.Level >= MaxSeasonPassLevel)
            SetMaxLevel();
        else
            ShowProgress(XPInLevel, Levels[Pass.Level + 1].XPRequired);
    }

    /// <summary>
    /// The fill colour is set here and in ShowProgress alike, so that the bar can change from
    /// either view to the other.
    /// </summary>
    public void SetMaxLevel() =>
        (xpText.Value, fill.Value, fill.Fill) = (Translation.GetText("zavo-max-level"), 1, maxLevelColour);

    public void UpdateSeasonPassValues(UpdateSeasonPass _) => SetSeasonPassValues();

    public void UpdateTranslations(UpdateTranslations _)
    {
        // The same choice as in SetSeasonPassValues: only in the view of the last level are these
        // words on display, so the two conditions must change together.
        if (Pass.Level >= MaxSeasonPassLevel && !ShowsBonus)
            xpText.Value = Translation.GetText("zavo-max-level");
    }

    protected override void OnCreated()
    {
        if (timeRemaining != null)
            SeasonWidgets.TellSeasonEnd(timeRemaining);
    }

    protected override void OnEnabled()
    {
        // Without the controller the bar neither listens nor reads Pass, and stays as it was
        // built.
        if (!ZavoController.Instance.Exists())
            return;

        HearWhileShown<UpdateSeasonPass>(UpdateSeasonPassValues);
        HearWhileShown<UpdateTranslations>(UpdateTranslations);
        SetSeasonPassValues();
        Anim?.Play(FillUpClip);
    }

    /// <summary>
    /// The cast comes before the division, as whole numbers would give 0 for 300 of 1000 and not
    /// 0.3. The needed XP must be above 0.
    /// </summary>
    private void ShowProgress(long xp, int needed) =>
        (xpText.Value, fill.Value, fill.Fill) = (Progress(xp, needed), (float)xp / needed, SeasonWidgets.ProgressGreen);
}
