using static Zavo.AnalogInputActions.ActionState;

namespace Zavo;

/// <summary>Takes another defender; when the ball is lost, and at the other side's restarts, it does so by itself.</summary>
public sealed class AnalogInputButtonSwitch() : AnalogInputButton(Type.Switch)
{
    private const float FarMetres = 15, CallSeconds = 1;

    private cPlayer? prevPlayerOnBall;
    private float farSeconds;
    private bool hasChosen;

    public static AnalogInputButtonSwitch? instance => Find<AnalogInputButtonSwitch>();

    public static bool CanAutoSwitch { get; set; } = true;

    private static SwipeKickInputController Swipes => SwipeKickInputController.Instance;

    public override void PerformInput() => PerformInput(autoSwitch: false);

    public void PerformInput(bool autoSwitch) => Switch(null, autoSwitch);

    /// <summary>Once a frame whichever layout shows, so that it sees the ball change sides.</summary>
    internal void FollowPossession()
    {
        if (Scene.GetNextPlayerOnBall() is not { } holder)
            return;
        cPlayer? before = prevPlayerOnBall;
        bool defends = Controls.CurrentLayoutType == AnalogInputLayout.Type.Defensive;
        bool isSetPiece = ActionState is >= ThrowIn and <= GoalKick;
        if (holder.team == Match.UserTeam || !isSetPiece || Scene.time > (Match.time + Match.nextStateTime) / 2)
            prevPlayerOnBall = holder;
        hasChosen &= defends && cPlayer.currentQevDefensive is { onPitch: true };
        if (!defends)
            return;
        if (!hasChosen)
            Switch(Controls.LastPlayerOnBall is { } loser ? [loser] : [], forceOverride: true);
        else if (isSetPiece && before != prevPlayerOnBall && CanAutoSwitch)
            PerformInput(autoSwitch: true);
        hasChosen = true;
    }

    /// <summary>Nobody takes over by himself, so the button calls for it while the steered man is far from the ball.</summary>
    protected override void UpdateUse()
    {
        SetInteractable(ActionState == OpenPlay);
        bool isFar = Interactable && cPlayer.currentQevDefensive is { } defender
            && v3d.distXY(defender.GetPositionAbs(Scene.time), Match.ball.getPositionAbs(Scene.time)) > FarMetres;
        farSeconds = isFar ? farSeconds + Clock.Delta : 0;
        if (farSeconds < CallSeconds)
            return;
        farSeconds = 0;
        PlayPulse();
    }

    private static void Switch(List<cPlayer>? toIgnore, bool forceOverride)
    {
        cPlayer? before = cPlayer.currentQevDefensive;
        // The match forgets him whenever a keeper has the ball, and the switch would then choose him again.
        if (before != null)
            Swipes.OverrideCurrentlyContestingPlayer(before);
        Swipes.SwitchCurrentlyContestingPlayer(Match.managedTeam, toIgnore, forceOverride);
        // The rules treat the steered man differently, also in what they have already generated.
        if (cPlayer.currentQevDefensive != before)
            Match.PlayAnew();
        AnalogInputButtonTackle.instance!.RenewHold();
        AnalogInputButtonSlideTackle.instance!.RenewHold();
        Match.SetOffForTackle();
    }
}
