/*
 * Sets up the shared match-day hub so that a match can start with no interface attached. Host
 * resets the static state, stores the fixture and teams in MatchdayData, has MatchAnswers give its
 * answers, and then registers replies to questions and empty receivers for news. HeadlessMatch
 * calls it before it creates the scene controller and starts the engine.
 */
namespace ME;

/// <summary>Answers for the game around the match, so that a match runs with nothing but its fixture.</summary>
public static class HeadlessHost
{
    public static void Host(FixtureInformation fixture, float minutes = 3)
    {
        // The reset has to come first: the hub is fetched after it, and all that follows is stored
        // there.
        MatchStatics.Reset();
        MatchdayData hub = MatchdayData.instance;
        var view = new MatchdayFixture();
        view.SetFixtureInfo(fixture);
        hub.SetFixture(view);
        hub.SetHomeTeam(fixture.Data.home);
        hub.SetAwayTeam(fixture.Data.away);
        // Only the home side's flag decides: with two computer teams the hub is told false.
        hub.SetIsHomeTeam(!fixture.Data.home.isAI);

        MatchAnswers.Give(minutes);
        AnswerForThePicture(hub);
        IgnoreNews(hub);
    }

    private static void AnswerForThePicture(MatchdayData hub)
    {
        hub.GetTranslation.Register(key => key);
        hub.TemplateReplace.Register(text => text.OriginalString);
        hub.IsInFastModeHandler.Register(() => true);
        hub.HasGotSetPieceInputTarget = () => false;
        hub.ShouldStripCutscenes = () => true;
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
        hub.ShowScoreboard.Register(_ => { });
        hub.ShowCameraOptions.Register(_ => { });
        hub.EndMatchHandler.Register(_ => { });
    }
}
