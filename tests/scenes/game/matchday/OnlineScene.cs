using ME;
using ME.Data;
using Platform;
using VelderSpace;
using Zavo;

namespace Desktop;

/// <summary>What an online match has to say beside the match itself: emotes, a lost line, and a vote.</summary>
public sealed class OnlineScene : TestScene
{
    private static MatchdayEventManager Bus => MatchdayData.instance.uiEvents;

    public OnlineScene()
    {
        Step("show the six emotes", static driver =>
        {
            driver.ReachKickOff();
            var canvas = (Widget)MatchdayUIBase.matchOverlayObject!.Parent!;
            foreach (Widget part in (Widget[])
                [DisconnectionUI.Create(), ReconnectingUI.Create(), VornSkipUI.Create(), MatchDayEmotePanel.Create()])
                canvas.AddChild(part);
            driver.Wait(0.5);
            driver.Press("ShowPanel");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("EmoteContainer6"), "all six are there");
        });
        Step("send one, and get one back", static driver =>
        {
            driver.Press("EmoteContainer2");
            Bus.Emit(new MatchDayEmoteRecievedEvent(2, TeamID.HOME));
            driver.Wait(1);
            Bus.Emit(new MatchDayEmoteRecievedEvent(4, TeamID.AWAY));
            driver.Wait(0.5);
            driver.Expect(!driver.Sees("EmoteContainer2"), "the panel has closed");
            driver.Expect(driver.Sees("HomeEmote") && driver.Sees("AwayEmote"), "both are shown beside the score");
        });
        Step("wait for the opponent", static driver =>
        {
            driver.Wait(2.6);
            driver.Expect(!driver.Sees("HomeEmote"), "the emotes have gone");
            SeController.instance.PauseResumeMatch(true);
            driver.Wait(0.2);
            DisconnectionUI.disconnectionState = CurrentDisconnectionState.WaitingForReconnection;
            DisconnectionUI.SetTime(12, QuonNetworkManager.ReconnectionSeconds);
            driver.Wait(0.3);
            driver.Expect(driver.Sees("DisconnectionUI"), "the wait is shown");
            // The frame in which the news comes may still reach the next state.
            cMatch.instance.stateCount++;
            driver.Wait(0.2);
            driver.Expect(driver.Sees("DisconnectionUI"), "it stays while the match stands");
        });
        Step("play on with him", static driver =>
        {
            SeController.instance.PauseResumeMatch(false);
            DisconnectionUI.disconnectionState = CurrentDisconnectionState.None;
            DisconnectionUI.OnMatchResumed();
            driver.Wait(0.5);
            driver.Expect(driver.Sees(Translation.GetText("match-oppo-rejoin")), "he is back");
            driver.Wait(3);
            driver.Expect(!driver.Sees("DisconnectionUI"), "the news has gone");
        });
        Step("send one over a goal", static driver =>
        {
            driver.SkipUntil("open play", static () => !SeController.instance.IsInKickOff());
            // Between two players nobody is offered to skip, and the offer would lie beside the emotes' button.
            MatchdayData.instance.SetIsSpectator(true);
            CutScenesController stage = CutScenesController.instance!;
            stage.StartGoalScored(TeamID.HOME, kickerId: 10, assisterID: 9, done: null);
            driver.Wait(1);
            Bus.Emit(new MatchDayEmoteRecievedEvent(1, TeamID.HOME));
            driver.Wait(2.6);
            driver.Expect(stage.IsCutscenePlaying && !IsEmoteShown(driver), "it goes also while a celebration hides the score");
            Bus.Emit(new MatchDayEmoteRecievedEvent(3, TeamID.HOME));
            driver.Wait(0.5);
            driver.Expect(IsEmoteShown(driver), "what is sent meanwhile is seen");
        });
        Step("look for the own line", static driver =>
        {
            CutScenesController.instance!.Stop(skipped: false);
            ReconnectingUI.Instance!.Progress = 40;
            ReconnectingUI.Instance.Display();
            driver.Wait(0.3);
            driver.Expect(driver.Sees("ReconnectingUI"), "the search is shown");
        });
        Step("vote to skip", static driver =>
        {
            ReconnectingUI.Instance!.Hide();
            float now = SeController.instance.time;
            var skip = new SkipPeriod(now - 1, now + 30, 0);
            skip.SkipInput("somebody else", isLocalUser: false);
            VornSkipUI.Instance!.EnableSkipUI(skip);
            driver.Wait(0.3);
            driver.Expect(driver.Sees("VornSkipUI"), "the vote is open");
        });
    }

    private static bool IsEmoteShown(Driver driver) => driver.Sees("HomeEmote") || driver.Sees("AwayEmote");

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 5);
}
