namespace ME;

/// <summary>Answers for the game around the match, so that a match runs with nothing but its fixture.</summary>
public static class HeadlessHost
{
    public static void Host(FixtureInformation fixture, float minutes = 3)
    {
        MatchdayData hub = MatchdayData.Instance;
        hub.Reset();
        var view = new MatchdayFixture();
        view.SetFixtureInfo(fixture);
        hub.SetFixture(view);
        hub.SetHomeTeam(fixture.Data.home);
        hub.SetAwayTeam(fixture.Data.away);
        // Every match of the game runs so; it changes dribbles and tackles.
        hub.SetIsMultiplayerMatch(true);

        AnswerQuestions(hub, minutes);
        IgnoreNews(hub);
    }

    private static void AnswerQuestions(MatchdayData hub, float minutes)
    {
        hub.FormationPosHandler.Register(CellOf);
        hub.GetMatchLengthHandler.Register(() => minutes);
        hub.GetTotalPlayerCount.Register(() => 16);
        hub.GetOutfieldPlayerCount.Register(() => 11);
        hub.GetSubstitutePlayerCount.Register(() => 5);
        hub.GetTotalSubsAllowed.Register(() => 3);
        hub.GetTranslation.Register(key => key);
        hub.TemplateReplace.Register(text => text.OriginalString);
        hub.IsDesktopHandler.Register(() => false);
        hub.IsInFastModeHandler.Register(() => true);
        hub.GetMatchSimTimeHandler.Register(() => Match.SimTime);
        hub.HasGotSetPieceInputTarget = () => false;
        hub.ShouldStripCutscenes = () => true;
    }

    private static int[] CellOf(DelegateStructs.FormationPos place)
    {
        FormationPosData[][] layouts = FormationData.zavo_formations;
        // Some formations have a name but no layout.
        int formation = (uint)place.FormationID < layouts.Length ? place.FormationID : 0;
        return layouts[formation][place.PlayerID].pos;
    }

    private static void IgnoreNews(MatchdayData hub)
    {
        hub.VisualEventHandler.Register(_ => { });
        hub.SoundEventHandler.Register(_ => { });
        hub.OnRollback.Register(_ => { });
        hub.GoalScoredUIHandler.Register(_ => { });
        hub.ShotTakenUIHandler.Register(_ => { });
        hub.CardShownUIHandler.Register(_ => { });
        hub.CornerGivenUIHandler.Register(_ => { });
        hub.PossessionBarUIHandler.Register(_ => { });
        hub.EndMatchHandler.Register(_ => { });
    }
}
