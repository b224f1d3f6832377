/*
 * Holds the delegates through which the match reaches the shown people without depending on how
 * they are drawn. MatchEngineBridge assigns them when the controller starts, and the callers
 * invoke them by player, person or kind of official. Since a slot may be null, a caller has to
 * test it first, as the two lookup methods at the end do. The slots keep no state of their own;
 * what they show lives in the figures and circles behind them.
 */
using Assets.Character;

namespace ME;

/// <summary>
/// How engine and controller reach the figures and their markers. Every slot may be empty. The simulation asks none of the
/// questions: it takes heights and places from its own data.
/// </summary>
public class PlayerObjectBridge
{
    public delegate Vector3 VisualPosition(cPlayer player);
    public delegate float PlayerHeight(cPlayer player);
    /// <summary>
    /// May give null, unlike the position and the height, which are plain values.
    /// </summary>
    public delegate SceneObject? PlayerHead(cPerson person);
    public delegate string PlayerObjectName(cPlayer player);
    public delegate SceneObject PlayerObjectTransform(cPerson person);
    public delegate SceneObject PlayerFromID(Person person);
    public delegate SceneObject GenerateSubs();
    public delegate float GetTime();
    public delegate bool GetPlayerNameShown(cPlayer player);
    public delegate CharacterBody? GetPlayerBody(cPlayer player);
    public delegate CharacterGloves? GetPlayerGloves(cPlayer player);

    /// <summary>
    /// One call draws one clip. A contactTime of -1 means that the clip has no contact to mark.
    /// </summary>
    public delegate void DrawClip(
        SceneObject template, string label, string clip, bool isMirrored, float start, float duration, float contactTime,
        Curve? weights);

    public VisualPosition? GetPlayerPosition;
    public PlayerHeight? GetPlayerHeight;
    public PlayerHead? GetPlayerHead;
    public PlayerObjectName? GetPlayerObjectName;
    public PlayerObjectTransform? GetPlayerTransform;
    public PlayerFromID? GetPlayerObjectFromID;
    public GenerateSubs? GenerateBenchSubs;
    public GetTime? GetTimeSubIsOffPitch;
    public GetPlayerNameShown? GetPlayerNameShowing;
    public GetPlayerBody? GetPlayerBodyReference;
    public GetPlayerGloves? GetPlayerGlovesReference;
    /// <summary>
    /// Switches the circle's whole object, while the feet slot below switches only its animated
    /// ring.
    /// </summary>
    public Action<cPlayer, bool>? SetCircleVisibility;
    public Action<cPlayer, bool>? SetFeetCircleVisibility;
    public Action<cPlayer, bool>? ShowDirectionArrow;
    public Action<cPlayer, float>? SetDirectionArrowRotation;
    public Action<cPlayer, bool>? ShowPowerIndicator;
    public Action<cPlayer, float>? SetPowerIndicator;
    public Action<cPlayer, bool>? ShowEnergyIndicator;
    /// <summary>
    /// The bridge ignores new values while the scene is paused by hand.
    /// </summary>
    public Action<cPlayer, float>? SetEnergyIndicator;
    public Action<cPlayer, bool, Colour>? ShowFocusArrow;
    public Action<cPlayer, bool>? SetHovered;
    public Action<cPlayer, bool>? SetShowName;
    public Action<cPlayer, bool>? SetFitnessVisible;
    public Action<cPlayer, bool>? SetThreatVisible;
    public Action<cPlayer, bool>? SetSelected;
    /// <summary>
    /// The lasting line and the temporary one are drawn and hidden through separate slots, so
    /// hiding one does not ask for the other to go.
    /// </summary>
    public Action<cPlayer>? HideFormationLine;
    public Action<cPlayer>? HideFormationLineTemp;
    public Action<cPlayer>? HideRun;
    public Action<cPlayer>? HideFormationZone;
    public Action<cPlayer, Mesh, Vector3>? ShowFormationZone;
    public Action<cPlayer, Vector3, bool>? DrawFormationLineTemp;
    public Action<cPlayer, Vector3, bool>? DrawFormationLine;

    /// <summary>Long-term and short-term fitness.</summary>
    public Action<cPlayer, float, float>? SetFitness;
    /// <summary>
    /// Takes the player and the start time of the rotation; the angle itself is read from the
    /// player, who must already hold it.
    /// </summary>
    public Action<cPlayer, float, float>? OnRotationApplied;
    public Action<cPlayer, float>? SetThreat;
    public Action<cPlayer, cMatch.CapturedRunData>? ShowRun;
    public Action? GeneratePlayerModels;

    /// <summary>For officials; players are shown through the controller's slot of this name.</summary>
    public Action<CharacterData.Type, bool>? SetPlayerActive;
    /// <summary>
    /// Runs and rotations are stashed and applied separately. The stash lies in the person's
    /// animation node, so the caller keeps nothing between the two calls.
    /// </summary>
    public Action<cPerson>? StashRunTimeline;
    public Action<cPerson>? StashRotTimeline;
    public Action<cPerson>? ApplyRunTimeline;
    public Action<cPerson>? ApplyRotTimeline;
    /// <summary>
    /// The person may be null, since the bridge drops the ball whoever is named.
    /// </summary>
    public Action<cPerson?>? ForceDropBall;
    public Action<cPerson, SceneObject, DrawClip?>? DrawMatchEditorAnimations;

    /// <summary>
    /// Null when the slot is empty, so a caller can ask before the figures are bound.
    /// </summary>
    public SceneObject? TryAndGetTarget(cPerson person) => GetPlayerTransform?.Invoke(person);

    /// <summary>
    /// Serves a caller who holds only the Person handle; in the bridge both lookups end in the same
    /// store method.
    /// </summary>
    public SceneObject? GetTargetFromID(Person person) => GetPlayerObjectFromID?.Invoke(person);
}
