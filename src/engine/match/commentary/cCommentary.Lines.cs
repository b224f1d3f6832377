using static ME.engineStates;

namespace ME;

// Which line a state gets, and whom it names.
public partial class cCommentary
{
    private const int OwnGoal = (int)goalTypes.OWN_GOAL, Crossbar = 2;
    private const string OnTheBall = "comm-d-a-1";

    /// <summary>Players 1 and 3 are of team 1, player 2 and the keeper of team 2; a swap exchanges those of 1 and 2.</summary>
    private record struct Line(string Key, TeamID Team1, TeamID Team2, int Player1, Colour32[] Colours,
        int Player2 = 0, int Player3 = 0, int Keeper = 0, bool Swaps = false, bool Flashes = false)
    {
        public readonly Line Says(string key) => this with { Key = key };
    }

    private static readonly string[] offsides = ["mrbar-offside", "offsidec-1", "offsidec-4", "offsidec-6"];
    private static readonly string[] penalties = ["comm-20-0", "comm-20-2", "comm-20-3", "comm-20-4", "comm-20-5", "comm-20-6"];
    private static readonly string[] yellows = ["foulc-4-0", "foulc-4-1", "foulc-4-2", "foulc-4-3"];
    private static readonly string[] secondYellows = ["foulc-5-0", "foulc-5-1", "foulc-5-2", "foulc-5-3"];
    private static readonly string[] reds = ["foulc-6-0", "foulc-6-1", "foulc-6-2", "foulc-6-3", "foulc-6-4", "foulc-6-5"];
    private static readonly string[] kickOffs =
        ["comm-kop-a-1", "comm-kop-half", "comm-kop-et", "comm-kop-ethalf", "comm-kop-restart"];

    private int awaitedPhase;

    private ESI Info => match.engineStateInfo;
    private TeamID InfoTeam => (TeamID)Info.GetInt("team");
    private bool HitAPost => Info.GetInt("post", Crossbar) != Crossbar;
    private bool IsAfterShot => match.prevAction == actions.SHOOT || match.prevEngineState == HITTING_POST;
    private bool WasSaved => match.prevEngineState == KEEPER_MAKING_SAVE;

    private Line ChooseLine(float time)
    {
        TeamID side = match.teamVal, opponents = Other(side);
        var line = new Line("", side, opponents, match.playerOnBall, ColoursOf(side));
        return match.engineStateVal switch
        {
            GOAL => Goal(line),
            _ when match is { nextEngineStateVal: SHOOTOUT_CELEBRATE, nextEngineStateInfo: { } decided } =>
                About(line, (TeamID)decided.GetInt("winners")).Says("comm-pens-a-1") with { Flashes = true },
            KICK_OFF => line.Says("comm-ko-a-1"),
            MATCH_END or SECOND_HALF_END or MATCH_END_DEPART => line.Says("comm-ft-a-1"),
            int state when FollowsAWhistle(state) && match.prevEngineState <= INTERCEPT => Info.GetText("type") == "offside"
                ? line with { Key = dice.list(offsides), Player1 = match.prevPlayerOnBall, Team1 = opponents }
                : line,
            <= INTERCEPT when FollowsAWhistle(match.nextEngineStateVal) => Foul(line),
            HITTING_POST => line.Says($"comm-{(WasSaved ? "save" : "")}{(HitAPost ? "post" : "bar")}-a-1"),
            THROW_IN => line.Says("comm-throw-a-1"),
            GOAL_KICK => line.Says("comm-goalkick-a-1"),
            CORNER => line.Says("comm-corner-a-1"),
            PENALTY => Shot(line),
            FIRST_HALF_END => line.Says("comm-ht-a-1"),
            ET_FIRST_HALF_END => line.Says("comm-et-ht-a-1"),
            ET_SECOND_HALF_END => line.Says("comm-et-ft-a-1"),
            // He also takes balls that nobody has shot.
            KEEPER_MAKING_SAVE when !IsAfterShot && IsCaught(match) => line.Says("comm-on-a-1"),
            KEEPER_MAKING_SAVE => line with
            {
                Key = Or(IsAfterShot ? Save() : "", "comm-save-a-1"),
                Player1 = 0,
                Keeper = match.playerOnBall,
                Team2 = side,
            },
            OUT_OF_PLAY => OutOfPlay(line),
            KICK_OFF_PREPARE => line.Says(kickOffs.ElementAtOrDefault(AwaitedPhase()) ?? ""),
            THROW_IN_PREPARE => line.Says("comm-throwp-a-1"),
            GOAL_KICK_PREPARE => line.Says("comm-goalkickp-a-1"),
            CORNER_PREPARE => line.Says("comm-cornerp-a-1"),
            PENALTY_PREPARE or SHOOTOUT_RUN_DOWN => line.Says(AwaitedPenalty()),
            FREE_KICK_PREPARE => line.Says("comm-fkp-a-1"),
            YELLOW_CARD => AboutThePlayer(line, dice.list(yellows)) with { Colours = ycColours },
            RED_CARD => AboutThePlayer(line, dice.list(reds)) with { Colours = rcColours },
            SECOND_YELLOW_CARD => AboutThePlayer(line, dice.list(secondYellows)) with { Colours = rcColours },
            CARD_DECISION or NO_CARD when !Info.ContainsKey("team") => line,
            CARD_DECISION => AboutThePlayer(line, "comm-carddecision-a-1"),
            NO_CARD => AboutThePlayer(line, "comm-cardwarning-a-1"),
            INJURY_ASSESS => AboutThePlayer(line, "comm-inj-assess"),
            INJURY_PHYSIO_RUN_ON or INJURY_PHYSIO_ASSESS => AboutThePlayer(line, "comm-inj-assess-physio"),
            INJURY_MEDICS_ASSESS => line,
            INJURY_NO_WITHDRAWAL or INJURY_TEMP_WITHDRAWAL => AboutThePlayer(line, "comm-inj-no-withdrawal"),
            INJURY_WITHDRAWAL => AboutThePlayer(line, "comm-inj-withdrawal"),
            TACTICS_PREPARE => About(line, InfoTeam).Says("comm-sub-intro-1") with { Team1 = side },
            SUB_START or SUB_END => Substitution(About(line, InfoTeam) with { Team2 = InfoTeam }, time),
            INST_START => About(line, InfoTeam).Says(Info.GetInt("instChanges") == -1 ? "comm-inst" : "comm-f"),
            _ => Play(line),
        };
    }

    /// <summary>The kick is awaited in short states; a line for each would be gone before anybody had read it.</summary>
    private string AwaitedPenalty()
    {
        if (FirstOfThisKind() is { } first)
            dice.seed = first.seed;
        return dice.list(penalties);
    }

    /// <summary>Only the first state of the wait knows it, and that may be forgotten before the kick-off.</summary>
    private int AwaitedPhase() =>
        awaitedPhase = FirstOfThisKind()?.engineStateInfo.GetInt("phase", awaitedPhase) ?? awaitedPhase;

    private cState? FirstOfThisKind()
    {
        int first = match.stateHistory.IndexOf(match.currentState!);
        while (first > 0 && match.stateHistory[first - 1].engineStateVal == match.engineStateVal)
            first--;
        return first < 0 ? null : match.stateHistory[first];
    }

    private Line Goal(Line line)
    {
        if (Info.Get<cPlayerID[]>("players") is not [{ } scorer, ..])
            return line with { Colours = ColoursOf(match.nextTeamInPlay) };
        // After an own goal the club is the one that gains by it, and the name still the scorer's.
        bool isOwn = Info.GetInt("goalType") == OwnGoal;
        return About(line, isOwn ? Other(scorer.team) : scorer.team) with
        {
            Key = "comm-g-a-1",
            Player1 = scorer.playerNum,
            Team2 = scorer.team,
            Swaps = true,
            Flashes = true,
        };
    }

    private Line Foul(Line line)
    {
        if (match.nextEngineStateInfo?.GetText("type") == "offside" || Info.Get<cFoul>("checkFoul") is not { } foul)
            return line;
        line = About(line, foul.tackledPlayer.team.homeAway);
        foulFlags where = getFoulFlags(match);
        if (where == foulFlags.InArea)
            return line with { Key = "comm-20-1", Flashes = true };
        return line with
        {
            Key = getComment((int)where, cActionCommentary.Foul),
            Team2 = Other(line.Team1),
            Player1 = foul.tackler.playerNum,
            Player2 = foul.tackledPlayer.playerNum,
            Swaps = true,
        };
    }

    private Line Play(Line line) => match.action switch
    {
        actions.PASS => Pass(line) is var pass && pass.Key != "" ? pass : pass.Says(PassByItsDirection()),
        actions.LONG_BALL => Pass(line),
        actions.SHOOT => Shot(line),
        actions.DRIBBLE => line.Says(match.prevEngineState == HITTING_POST ? "comm-col-a-1"
            : match.teamVal == match.prevTeamInPlay ? OnTheBall
            : match.playerOnBall == 1 ? "comm-on-a-1" : "comm-int-a-1"),
        _ => line,
    };

    private string Save() => getComment((int)getSaveFlags(match), cActionCommentary.Save,
        IsHalfHigh(HeightOfSave(match)) ? (int)saveFlags.High : 0);

    private Line Shot(Line line)
    {
        shotFlags flags = getShotFlags(match);
        return line.Says(getComment((int)flags, cActionCommentary.Shot, (int)UnsaidOfShot(match, flags)));
    }

    private Line Pass(Line line)
    {
        // Who passes into space may fetch the ball himself; then he has found nobody.
        if (match.nextTeamInPlay != match.teamVal || match.nextPlayerOnBall == match.playerOnBall)
            return line;
        return line with
        {
            Key = getComment((int)getPassFlags(match), cActionCommentary.Pass),
            Player1 = match.nextPlayerOnBall,
            Player2 = match.playerOnBall,
            Team2 = line.Team1,
        };
    }

    private string PassByItsDirection()
    {
        v3d velocity = match.ball.getVelocity(0);
        if (velocity.vx == 0 || MathF.Abs(velocity.vy / velocity.vx) > 2)
            return "comm-p-s-1";
        return velocity.vx * match.teams[match.teamVal].goalDirection > 0 ? "comm-p-f-1" : "comm-p-b-1";
    }

    private Line OutOfPlay(Line line)
    {
        if (match.prevEngineState == HITTING_POST)
            return line.Says(PostHitBefore(match) == Crossbar ? "comm-barmiss-a-1" : "comm-postmiss-a-1");
        Line last = line with { Player1 = match.prevPlayerOnBall, Team1 = match.prevTeamInPlay };
        if (match.prevAction is actions.DRIBBLE or actions.CONTROL)
            return last.Says($"comm-runout-{WayOut() ?? "a"}-1");
        if (match.prevAction != actions.SHOOT)
            return line.Says(HighOrSaved() ?? (WayOut() is { } way ? $"comm-wide-{way}-1" : "missc-LSP-8"));
        return last with
        {
            Key = Or(getComment((int)getMissFlags(match), cActionCommentary.Miss), HighOrSaved() ?? "comm-wide-g-1"),
            Team2 = Other(last.Team1),
            Keeper = match.teams[Other(last.Team1)].getKeeperNum(),
        };
    }

    /// <summary>For a throw-in, a goal kick or a corner.</summary>
    private string? WayOut() => Info.Get<int[]>("boundaryInfo") is not { } boundary ? null
        : boundary[0] != 0 ? "t" : match.whoseGoal(boundary[1]) == match.teamVal ? "g" : "c";

    private string? HighOrSaved()
    {
        v3d ball = match.ball.getPosition(0), goal = soccerEngine.matchSetup.dimensions.goal;
        if (ball.vz < goal.vz)
            return WasSaved ? "comm-saveside-a-1" : null;
        return $"comm-{(WasSaved ? "save" : "miss")}{(MathF.Abs(ball.vy) > goal.vy / 2 + 1 ? "topside" : "top")}-a-1";
    }

    private Line Substitution(Line line, float time)
    {
        bool isPending = soccerEngine.seController.PlayerObjectBridge.GetTimeSubIsOffPitch?.Invoke() > time;
        List<int> off = Numbers("playersOff"), on = Numbers("playersOn");
        if (off.Count >= 2)
        {
            List<int> named = isPending ? off : on;
            // The second side makes changes "too".
            int turn = Info.ContainsKey("doneTeam") && Info.GetInt("doneTeam") != (int)InfoTeam ? 2 : 1;
            return line with
            {
                Key = $"comm-sub-{(isPending ? "off" : "on")}-{turn}-{on.Count}",
                Player1 = named[0],
                Player2 = named[1],
                Player3 = named.ElementAtOrDefault(2),
            };
        }
        return Numbers("swapsOn").Count >= 2 && Numbers(isPending ? "swapsOff" : "swapsOn") is [int first, int second, ..]
            ? line with { Key = "comm-f", Player1 = first, Player2 = second }
            : line;
    }

    private List<int> Numbers(string key) => Info.Get<List<int>>(key) ?? [];

    private Line About(Line line, TeamID side) => line with { Team1 = side, Colours = ColoursOf(side) };

    private Line AboutThePlayer(Line line, string key) =>
        line with { Key = key, Team1 = InfoTeam, Player1 = Info.GetInt("playerNum") };

    private Colour32[] ColoursOf(TeamID side) => teamColours[side == TeamID.AWAY ? side : TeamID.HOME];

    private static bool FollowsAWhistle(int state) =>
        state is PENALTY_PREPARE or FREE_KICK_PREPARE or CARD_DECISION or INJURY_ASSESS;

    private static TeamID Other(TeamID side) => cSoccerEngine.otherTeam(side);

    private static string Or(string drawn, string fallback) => drawn == "" ? fallback : drawn;
}
