namespace ME;

/// <summary>
/// What the engine tells the players' figures. Every slot may be empty. The engine asks nothing back: heights and
/// positions come from its own data.
/// </summary>
public class PlayerObjectBridge
{
    public Func<cPlayer, bool>? GetPlayerNameShowing;
    public Action? GeneratePlayerModels;
    public Action<cPlayer, bool>? SetFeetCircleVisibility;
    public Action<cPlayer, bool>? ShowDirectionArrow;
    public Action<cPlayer, float>? SetDirectionArrowRotation;
    public Action<cPlayer, bool>? ShowPowerIndicator;
    public Action<cPlayer, float>? SetPowerIndicator;
    public Action<cPlayer, bool>? ShowEnergyIndicator;
    public Action<cPlayer, float>? SetEnergyIndicator;
    public Action<cPlayer, bool, Colour>? ShowFocusArrow;
    public Action<cPlayer, bool>? SetShowName;
    public Action<cPerson?>? ForceDropBall;
    public Action<cPerson>? StashRunTimeline;
    public Action<cPerson>? StashRotTimeline;
    public Action<cPerson>? ApplyRunTimeline;
    public Action<cPerson>? ApplyRotTimeline;
}
