using static ME.engineStates;

namespace ME;

/// <summary>Which footballers are seen in a frame, and what is shown around them.</summary>
internal sealed class ShownPlayers(SeController scene)
{
    private static cMatch Match => cMatch.instance;

    private static PageSlots Pages => PageSlots.Instance;

    public void ShowSide(cTeam team, bool areVisible)
    {
        areVisible &= !(SeController.InFastMode && Match.engineStateVal == MATCH_END_DEPART);
        foreach ((_, cPlayer player) in team.playerCache)
        {
            bool isSeen = areVisible && player.onPitch;
            if (isSeen != player.isSetActive)
                scene.SetPlayerActive?.Invoke(player, isSeen);
            player.isSetActive = isSeen;
            if (areVisible)
                Pages.SetMinimapPlayerActive?.Invoke(player, isSeen);
        }
    }

    public void Update(cPlayer player)
    {
        player.isReadyToAct = player.standOff;
        if (Match.engineStateVal == SUB_START)
            scene.ShouldShowSkipButton(SeController.SkipReason.SUB, 0);
        else
            scene.ShouldHideSkipButton(SeController.SkipReason.SUB);
        if (player.showNameOverride)
            HoldSubstituteName(player);
        ShowChallengeMarkers(player);
        scene.playerInputEnergy.UpdatePlayer(player, scene.time);
        scene.PlayerObjectBridge.SetFitnessVisible?.Invoke(player, scene.ShouldShowPlayerFitness);
        if (scene.ShouldShowPlayerFitness)
            scene.PlayerObjectBridge.SetFitness?.Invoke(player, player.freshness, player.energy);
    }

    private static void HoldSubstituteName(cPlayer player)
    {
        int state = Match.engineStateVal;
        if (Match.prevEngineState == GOAL || state is GOAL or >= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION
            or >= YELLOW_CARD and <= SECOND_YELLOW_CARD and not TACKLE)
            return;
        if (state is SUB_START or SUB_END)
            player.subStarted = true;
        else if (player.subStarted)
            player.showNameOverride = player.subStarted = false;
    }

    private void ShowChallengeMarkers(cPlayer player)
    {
        bool show = Pages.CanShowCircle?.Invoke(player) == true;
        player.ShowFeetCircle(show);
        // His name goes with his plate, like everybody's.
        if ((Match.currentState!.fiftyFiftyState || scene.FiftyFiftyUpcoming()) && player == scene.GetUsersPlayerInUpcoming5050())
            player.ShowPowerIndicator(show);
        if (show)
            return;
        player.ShowDirectionArrow(false);
        player.ShowPowerIndicator(false);
    }
}
