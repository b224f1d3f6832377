using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>What a match seldom shows by itself, brought about by the developer's switches.</summary>
public sealed class StoppagesScene : TestScene
{
    private const int Auto = 0, Red = 5;

    public StoppagesScene()
    {
        int direction = 0;
        Step("bring on a substitute", driver =>
        {
            direction = Game.HomeTeam.goalDirection;
            driver.Press("View");
            HurryTo(driver, engineStates.PLAYER_IN_CONTROL);
            cTactics tactics = Game.getTeamTactics(TeamID.HOME);
            (tactics.lineUp[6], tactics.lineUp[13]) = (tactics.lineUp[13], tactics.lineUp[6]);
            driver.Expect(Game.setTeamTactics(tactics, TeamID.HOME).success, "the change is allowed");
            HurryTo(driver, engineStates.SUB_START, thenWatch: 3);
            driver.Expect(Game.HomeTeam.players.ContainsKey(14), "the substitute is there");
        });
        Step("send a man off", driver =>
        {
            Array.Fill(SeController.instance.debugForceFouls, Red);
            HurryTo(driver, engineStates.SENDING_OFF, thenWatch: 2);
            Array.Fill(SeController.instance.debugForceFouls, Auto);
        });
        Step("play on with ten", driver =>
        {
            HurryTo(driver, engineStates.PLAYER_IN_CONTROL, thenWatch: 1);
            driver.Expect(Game.HomeTeam.players.Count + Game.AwayTeam.players.Count < 22, "a man is missing");
        });
        Step("change ends", driver =>
        {
            // The foul may have been so long in coming that half time is over.
            if (Game.currentPeriod == 0)
            {
                HurryTo(driver, engineStates.HALF_END_DEPART_END);
                HurryTo(driver, engineStates.KICK_OFF_PREPARE, thenWatch: 1);
            }
            driver.Expect(Game.HomeTeam.goalDirection == -direction, "the sides play the other way");
        });
        Step("begin a shoot-out", driver =>
        {
            SeController.instance.debugTriggerShootout = true;
            HurryTo(driver, engineStates.SHOOTOUT_RUN_UP);
        });
        Step("see it decided", driver =>
        {
            HurryTo(driver, engineStates.SHOOTOUT_CELEBRATE);
            driver.Expect(Game.shootoutGoals[0] != Game.shootoutGoals[1], "one side has won");
        });
    }

    private static cMatch Game => cMatch.instance;

    public override void Build(Scene scene)
    {
        scene.Add(new SceneObject("Rules")).Add(new FullRules());
        MatchBuilder.BuildFriendly(scene, seed: 4);
    }

    private static void HurryTo(Driver driver, int state, float thenWatch = 0.1f)
    {
        WatchedMatch watched = Scenes.FindFirst<WatchedMatch>()!;
        watched.SkipsDeadBalls = false;
        while (Game.engineStateVal != state && !watched.Game.IsOver)
            watched.Game.Step(0.05f);
        driver.Expect(Game.engineStateVal == state, $"state {state} comes before the end");
        driver.Wait(thenWatch);
    }

    /// <summary>Halves and changes are on for as long as the scene stands.</summary>
    private sealed class FullRules : Component
    {
        public FullRules() => MatchFeaturePlaceholder.UseTactics = MatchFeaturePlaceholder.UseHalfTime = true;

        protected override void OnDestroyed() => MatchFeaturePlaceholder.UseTactics = MatchFeaturePlaceholder.UseHalfTime = false;
    }
}
