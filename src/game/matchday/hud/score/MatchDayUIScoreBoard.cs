using System.Globalization;

namespace Zavo;

/// <summary>Both clubs and the score. It counts the goals that were seen, so it is never ahead of the picture.</summary>
public sealed class MatchDayUIScoreBoard : HudComponent
{
    private const int Letters = 3;
    private const float EmoteSeconds = 2.5f, EmoteSize = 84, BelowPlayerCard = 132, UnderRightName = 290, Gap = 16;

    private readonly Side left = new("Home"), right = new("Away");
    private Side home = null!, away = null!;
    private Widget emotes = null!;

    /// <summary>Whether what the players send each other is shown.</summary>
    public bool CanDisplayEmoji { get; set; } = true;

    /// <summary>The sides keep their places on it when they change ends.</summary>
    public bool IsHomeOnTheLeft => home == left;

    /// <summary>Shown beside it from the goal to the end of its replay.</summary>
    public Widget? ScorerCard { get; set; }

    public int lastHomeScore { get; private set; }

    public int lastAwayScore { get; private set; }

    /// <summary>Each side stands at the end towards which it plays, whichever is the user's.</summary>
    public static bool IsOnTheLeft(TeamID side) => VornCameraController2.FixedPlayDirectionCamera
        ? cMatch.instance.teams[side].goalDirection < 0
        : side == TeamID.HOME;

    /// <summary>Whole letters with their marks. A Thai vowel that is written before its letter doesn't stay without it.</summary>
    public static string Abbreviate(string name)
    {
        string capitals = Writing.InCapitals(name);
        int[] starts = StringInfo.ParseCombiningCharacters(capitals);
        if (starts.Length <= Letters)
            return capitals;
        int end = starts[Letters];
        while (end > 1 && capitals[end - 1] is >= 'เ' and <= 'ไ')
            end--;
        return capitals[..end];
    }

    public Widget Build(Widget clock)
    {
        var board = new Panel(MatchOverlayLayout.Glass)
        {
            Name = "Scoreboard", Corner = Look.SmallCorner, Clips = true, IgnoresPointer = true,
            Content =
            [
                new Row
                {
                    Name = "Line", Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        left.Colour, left.Badge, left.Name,
                        new Panel(Look.Ink)
                        {
                            Corner = 0, Anchor = Anchor.LeftEdge, Padding = (12, 0), Margin = (4, 0),
                            Content =
                            [
                                new Row
                                {
                                    Gap = 6, ContentAnchor = Anchor.MiddleLeft,
                                    Content = [left.Score, new Text(Writing.BetweenGoals, left.Score.Style), right.Score],
                                },
                            ],
                        },
                        right.Name, right.Badge, right.Colour, clock,
                    ],
                },
            ],
        };
        board.Add(this);
        return board.Hidden();
    }

    public void InitListener()
    {
        Hear<MatchdayScoreEvent>(goal => (goal.WasHome ? (Action)HomeTeamGoal : AwayTeamGoal)());
        (home, away) = IsOnTheLeft(TeamID.HOME) ? (left, right) : (right, left);
        ClubBadge.Show(home.Badge, TeamID.HOME);
        ClubBadge.Show(away.Badge, TeamID.AWAY);
        PopulateVisuals();
        Hear<MatchDayReconnectScoreSyncEvent>(SetGoalValuesAfterReconnect);
        Hear<MatchDayEmoteSendEvent>(OnEmoteSelected);
        Hear<MatchDayEmoteRecievedEvent>(OnEmoteReceived);
    }

    /// <summary>
    /// The last picture of either side, under its own name. They hang below the board but aren't part of it, since a scene hides
    /// that, and a goal is what most of them are about.
    /// </summary>
    public Widget BuildEmotes() => emotes = new Widget
    {
        Name = "Emotes", Anchor = Anchor.TopLeft, IgnoresPointer = true,
        Margin = (MatchOverlayLayout.Inset, MatchOverlayLayout.Inset + BelowPlayerCard, 0, 0),
        Content = [left.BuildEmote(0), right.BuildEmote(UnderRightName)],
    };

    public static void OnEmoteSelected(MatchDayEmoteSendEvent emote) => VelderSpace.ClientPlug.instance?.SendEmote(emote.EmoteID);

    public void OnEmoteReceived(MatchDayEmoteRecievedEvent emote)
    {
        if (!CanDisplayEmoji)
            return;
        if (emote.TeamID == TeamID.UNDEFINED)
        {
            home.Bubble.SetActive(false);
            away.Bubble.SetActive(false);
        }
        else if (emote.TeamID is TeamID.HOME or TeamID.AWAY)
        {
            Side sender = emote.TeamID == TeamID.HOME ? home : away;
            sender.EmoteImage.Picture = MatchDayEmotePanel.PictureOf(emote.EmoteID);
            SeController.instance.StartRoutine(ShowEmote(sender.Bubble));
        }
    }

    public void PopulateVisuals()
    {
        (home.Name.Value, home.Colour.Fill) = (Abbreviate(Fixture.homeTeam.Name!), HomeShirt);
        (away.Name.Value, away.Colour.Fill) = (Abbreviate(Fixture.awayTeam.Name!), AwayShirt);
    }

    public void HomeTeamGoal() => home.Count(++lastHomeScore);

    public void AwayTeamGoal() => away.Count(++lastAwayScore);

    public void SetGoalValuesAfterReconnect(MatchDayReconnectScoreSyncEvent score)
    {
        home.Count(lastHomeScore = score.HomeScore);
        away.Count(lastAwayScore = score.AwayScore);
    }

    public void Show(bool show) => Object.SetActive(show);

    /// <summary>A second one within that time is hidden by the first one's end, and once more by its own.</summary>
    private IEnumerable<Wait> ShowEmote(Widget bubble)
    {
        bubble.SetActive(true);
        for (float shown = 0; shown < EmoteSeconds; shown += Clock.Delta)
        {
            emotes.Offset = PlaceBesideGoal();
            yield return Wait.EndOfFrame;
        }
        bubble.SetActive(false);
    }

    /// <summary>To the right of the scorer's card, and below the list of the goals.</summary>
    private Vector2 PlaceBesideGoal() =>
        ScorerCard is { IsActive: true } card ? new(card.Size.X + Gap, 0)
        : CommenteryParent.Instance is { Opacity: > 0 } goals ? new(0, goals.Size.Y + Gap)
        : Vector2.Zero;

    private sealed class Side(string place)
    {
        private static readonly TextStyle bold = Look.BodyStrong with { Weight = FontWeight.Bold };

        public Text Name { get; } = new("", bold) { Name = place + "Name" };

        public Text Score { get; } = new("0", bold with { Size = 34, Colour = Look.GroundTop, Figures = true })
        {
            Name = place + "Score",
        };

        public Panel Colour { get; } = new() { Name = place + "Colour", Width = 10, Anchor = Anchor.LeftEdge, Corner = 0 };

        public Image Badge { get; } = new() { Name = place + "Badge", Width = 36, Height = 40, WaitsForPicture = true };

        public Widget Bubble { get; private set; } = null!;

        public Image EmoteImage { get; } = new() { Name = place + "EmoteImg", Width = EmoteSize, Height = EmoteSize };

        public Widget BuildEmote(float across) => Bubble = new Panel(MatchOverlayLayout.Glass)
        {
            Name = place + "Emote", Anchor = Anchor.TopLeft, Offset = new(across, 0), Corner = Look.SmallCorner, Padding = 8,
            Content = [EmoteImage],
        }.Hidden();

        public void Count(int goals)
        {
            (Score.Value, Score.Scale) = ($"{goals}", 1.5f);
            Score.ScaleTo(1, Look.Calm);
        }
    }
}
