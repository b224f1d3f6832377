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
            driver.ReachKickOff();
            direction = Game.HomeTeam.goalDirection;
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
        scene.Add(new SceneObject("Rules")).Add(new Rule(
            static isOn => MatchFeaturePlaceholder.UseTactics = MatchFeaturePlaceholder.UseHalfTime = isOn));
        MatchDriving.BuildFriendly(scene, seed: 4);
    }

    private static void HurryTo(Driver driver, int state, float thenWatch = 0.1f)
    {
        SeController scene = SeController.instance;
        scene.debugDeadballSpeedup = false;
        driver.SkipUntil($"state {state}", () =>
        {
            // Nobody is here to end the interval from the tactics screen.
            scene.matchRunning = true;
            // As fast as may be without running past a state.
            scene.debugGameSpeed = Math.Clamp((Game.nextStateTime - scene.time) * 60 + 1, 1, 60);
            return Game.engineStateVal == state;
        });
        scene.debugGameSpeed = 1;
        driver.Wait(thenWatch);
    }
}
