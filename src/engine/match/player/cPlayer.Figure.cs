using Assets.Character;

namespace ME;

/// <summary>What the picture notes on a player, and what he shows over his figure. The simulation reads none of it.</summary>
public partial class cPlayer
{
    /// <summary>His dot on the map.</summary>
    [WhenShown] public object? minimapVisual;

    public CelebrateRole celebrationRole;
    public bool isFacingScorer;
    public bool isUpset;
    public bool isClapping;
    public bool isFouled;
    public bool isInjured;
    public bool isHoldingBall;
    public bool isPassing;
    public bool isReleasingBall;
    public bool isSentOff;
    public bool isReadyToAct;
    public bool isDiving;
    public bool isSliding;
    public bool isJumping;
    public bool isInWall;
    public bool isIKOff;
    public bool hitGroundAfterDive;
    public bool isCloseToBall;
    public bool hasAnimatedLookDirection;
    public bool lockAngle;
    public float celebrationLayerWeight = 1;
    public v3d currentPitchPos;
    [WhenShown] public bool isSetActive;
    public bool showNameOverride;
    public bool subStarted;
    public float verticalOffset;
    [WhenShown] public Vector3 posLastFrame = new(0, -100, 0);
    [WhenShown] public Vector3 posThisFrame = new(0, -100, 0);
    public Vector3 playerVelocityVector;
    public Vector3 localRot;

    public bool hasBeenSentOff => team.squad.isSentOff(playerNum - 1);

    private static PlayerObjectBridge Figures => SeController.instance.PlayerObjectBridge;

    public void ShowArrow(bool show) => Figures.ShowFocusArrow?.Invoke(this, show, show ? SideColour() : Colour.White);

    public void ShowFeetCircle(bool show)
    {
        if (team.homeAway == SeController.instance.homeAway)
            Figures.SetFeetCircleVisibility?.Invoke(this, show);
    }

    public void ShowDirectionArrow(bool show) => Figures.ShowDirectionArrow?.Invoke(this, show);

    public void SetDirectionArrowRotation(float rotation) => Figures.SetDirectionArrowRotation?.Invoke(this, rotation);

    public void ShowPowerIndicator(bool show) => Figures.ShowPowerIndicator?.Invoke(this, show);

    public void SetPowerIndicator(float power) => Figures.SetPowerIndicator?.Invoke(this, power);

    public void ShowEnergyIndicator(bool show) => Figures.ShowEnergyIndicator?.Invoke(this, show);

    public void SetEnergyIndicator(float val) => Figures.SetEnergyIndicator?.Invoke(this, val);

    public void ShowPlayerName(bool show) => Figures.SetShowName?.Invoke(this, show);

    public CharacterBody? GetPlayerBody() => Figures.GetPlayerBodyReference?.Invoke(this);

    public CharacterGloves? GetPlayerGloves() => Figures.GetPlayerGlovesReference?.Invoke(this);

    /// <summary>The place at the shown time, in the axes of the map: x, -height, -y.</summary>
    public Vector3 GetMinimapPosition()
    {
        v3d place = GetPositionAbs(SeController.instance.time);
        return new Vector3(place.vx, -place.vz, -place.vy);
    }

    /// <summary>Where his figure is seen; without a picture, where the engine has him.</summary>
    public Vector3 GetVisualPosition() => Figures.GetPlayerPosition?.Invoke(this) ?? GetMinimapPosition();

    private Colour SideColour()
    {
        MatchdayFixture? fixture = MatchdayData.matchFixture;
        MatchdayTeam? side = team.homeAway == TeamID.AWAY ? fixture?.awayTeam : fixture?.homeTeam;
        return MatchdayHelpers.HexToColour(side?.primaryColour);
    }
}
