namespace Zavo;

public sealed class AnalogInputButtonSprint() : AnalogInputButton(Type.Sprint)
{
    public static bool IsSprintHeld => Find<AnalogInputButtonSprint>() is { uiButton.IsPressed: true } && IsInOpenPlay;

    protected override bool TakesHeldKey => true;

    private static bool IsInOpenPlay => ActionState == AnalogInputActions.ActionState.OpenPlay;

    protected override void UpdateUse()
    {
        cPlayer? player = Controls.CurrentPlayer;
        SetInteractable(IsInOpenPlay && player != null
            && (Scene.time < player.SuperSprintStartTime || Scene.time > player.SuperSprintEndTime));
        if (IsSprintHeld && player != null)
            DirectionJoystick.StartSprint();
        else
            DirectionJoystick.StopSprint();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (IsAlive)
            DirectionJoystick.StopSprint();
    }
}
