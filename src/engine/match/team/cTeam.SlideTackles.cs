namespace ME;

/// <summary>The user's slide tackles, played out on both men.</summary>
public partial class cTeam
{
    internal const float SlideSlowing = 9;

    private const float SlideLength = 2.25f;

    /// <summary>Whether the user of this side may slide now, by the button of the host game.</summary>
    public bool TryToPerformSlideTackle(out float timeToPerformSlide, float dribbleTimeTaken)
    {
        timeToPerformSlide = 0;
        return homeAway == match.managedTeam && CanPerformSlideTackle?.Invoke() == true;
    }

    public bool IsInputValidForSlide()
    {
        TackleInputStore inputs = SwipeKickInputController.Instance.TackleInputs;
        return inputs.IsTeamSlideTackling(homeAway) && inputs.GetPlayerPerformingTackle(homeAway, match.time) != null;
    }

    public bool HasAttemptTackleBeenPerformed()
    {
        TackleInputStore inputs = SwipeKickInputController.Instance.TackleInputs;
        return (homeAway == TeamID.HOME ? inputs.HomeTeamTacklePerformed : inputs.AwayTeamTacklePerformed) > 0;
    }

    /// <summary>A slide that misses leaves the slider on the ground.</summary>
    public void ManualSlideTackle(cPlayer slider, bool success, float time)
    {
        if (success)
            return;
        slider.rot.chopEnd(time);
        TurnIntoSlide(slider);
        slider.ChopIndyListAtEnd(time);
        slider.setIndependent(indyTypes.SLIDING, time, time + SlideLength, false);
        slider.newRun.chopEnd(time + 1);
        slider.newRun.slowToStop(SlideSlowing, 0.1f);
        if (SeController.instance.GetCurrentPlayerOnBall() is { } onBall)
            MEEventHelpers.AddTackleMEEvent(slider.Pointer, time + 0.5f, onBall.Pointer, false, true,
                false, false, false, true, 0, purelyVisual: true, underWayFrom: time);
    }

    public void slidingTackleAction(cPlayer slider, float inputPower, cPlayer target, bool successfulSlide)
    {
        TurnIntoSlide(slider);
        target.newRun.chopEnd(match.time);
        target.standStill(2);
        slider.standStill(2);
        slider.newRun.chopEnd(match.time + 2);
        slider.setIndependent(indyTypes.FALLING, -0.1f, 5);
        target.setIndependent(indyTypes.FALLING, -0.1f, 2);
        MEEventHelpers.AddTackleMEEvent(slider.Pointer, match.time, target.Pointer, successfulSlide,
            true, !target.IsSprinting, false, false, true, 0);
    }

    public void failedSlidingTackleAction(cPlayer slider, float inputPower, cPlayer target)
    {
        TurnIntoSlide(slider);
        slider.setIndependent(indyTypes.SLIDING, 0, 5);
        MEEventHelpers.AddTackleMEEvent(slider.Pointer, match.time, target.Pointer, false, true,
            !target.IsSprinting, false, false, true, 0);
    }

    private static void TurnIntoSlide(cPlayer slider) => slider.rot = new cRot(slider.getRotationFromVel(0), 0, 0, 0);
}
