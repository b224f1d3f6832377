namespace ME;

/// <summary>The final whistle as the user feels it: won, lost or drawn, both legs counted.</summary>
public sealed class PostMatchCutsceneSetup : CutsceneBase
{
    public enum MatchResult { UserWin, UserLoss, Draw }

    public bool debugEnabled, forceUserWin, forceUserLoss, forceDraw;
    public MatchResult matchResult;
    public TeamID userTeam;

    private SequenceTrack? playersTrack, parentTrack, selectedTrackToPlay;

    public override void SetupPrefab(CutsceneData data)
    {
        InitReferences();
        base.SetupPrefab(data);
        userTeam = SeController.instance.homeAway;
        if ((debugEnabled ? ForcedResult() : Result()) is { } result)
            PlacePlayers(result);
        BindVirtualCamera(TimelineTrackRoot.PostMatch);
        director.Play();
    }

    public override void BindVirtualCamera(TimelineTrackRoot root)
    {
        parentTrack = RootTrack(root).Children[(int)matchResult];
        selectedTrackToPlay = parentTrack.Children[SeController.instance.globalRand.Next(0, parentTrack.Children.Count)];
        parentTrack.Muted = selectedTrackToPlay.Muted = false;
        director.Bind(selectedTrackToPlay, cameraBrain);
    }

    public override void OnAnimationEnd(SequenceDirector stopped)
    {
        foreach (SequenceTrack? track in (ReadOnlySpan<SequenceTrack?>)[playersTrack, selectedTrackToPlay, parentTrack])
            track?.Muted = true;
        base.OnAnimationEnd(stopped);
    }

    private MatchResult? ForcedResult() =>
        forceUserWin ? MatchResult.UserWin : forceUserLoss ? MatchResult.UserLoss : forceDraw ? MatchResult.Draw : null;

    private MatchResult Result()
    {
        cMatchStats stats = SeController.instance.match.matchStats;
        FixtureInformation.FixtureData fixture = fixtureInformation.Data;
        int home = stats.teams[TeamID.HOME].score + (fixture.isLeg2 ? fixture.leg1AwayScore : 0);
        int away = stats.teams[TeamID.AWAY].score + (fixture.isLeg2 ? fixture.leg1HomeScore : 0);
        if (home == away)
            return MatchResult.Draw;
        if (SeController.instance.IsOnlyWatched)
            userTeam = home > away ? TeamID.HOME : TeamID.AWAY;
        return home > away == (userTeam == TeamID.HOME) ? MatchResult.UserWin : MatchResult.UserLoss;
    }

    private void PlacePlayers(MatchResult result)
    {
        matchResult = result;
        playersTrack =
            RootTrack(result == MatchResult.Draw ? TimelineTrackRoot.DrawPostMatch : TimelineTrackRoot.WinlossPostMatch);
        playersTrack.Muted = false;
        TeamID winners = result == MatchResult.UserLoss ? cSoccerEngine.otherTeam(userTeam) : userTeam;
        Dress("WinningTeam", winners);
        Dress("LoosingTeam", cSoccerEngine.otherTeam(winners));
    }
}
