/*
 * Ties each person of the match to a figure and fills the slots through which the figures and
 * their markers are driven. OnPlayerVisualGenerated records which visuals belong to which person;
 * the small lookups VisualsOf, Figure, Circle and NodeOf then find them again for the lambdas in
 * BindFigures and BindMarkers. Those lambdas look the visuals up at each call and keep none.
 * Figures are expected to exist, while a missing marker circle is tolerated.
 */
using Assets.Character;
using VisualEngine;

namespace ME;

/// <summary>The people's figures and the markers that go with them.</summary>
public sealed partial class MatchEngineBridge
{
    private static PlayerVisualStore Store => PlayerVisualStore.Instance;

    /// <summary>
    /// The signal goes onto the timeline at the scene's present time, with the player as its
    /// subject, so the picture shows it through the same path as other events.
    /// </summary>
    internal void ShowGettingLow(cPlayer player) => ActionEventTimeline.AddEvent(new SignalActionEvent(
        Scene.time, ActionEventType.Signal, SubjectManager.GetAESubject(player.m_Pointer), null)
    {
        ClipName = SignalActionEvent.GettingLow,
    });

    /// <summary>
    /// Picks the prepared visuals by side and number, then registers them for this person. Numbers
    /// start at 1 while the team lists start at 0, so home number 1 takes TempTeamHome[0]. With a
    /// team other than home or away the number selects an official, as 2 does for the first
    /// linesman, and a number outside 1 to 5 throws.
    /// </summary>
    private void OnPlayerVisualGenerated(EntityId id, int index, TeamID team, Person person)
    {
        PlayerVisuals visuals = (team, index) switch
        {
            (TeamID.HOME, _) => Store.TempTeamHome[index - 1],
            (TeamID.AWAY, _) => Store.TempTeamAway[index - 1],
            (_, 1) => Store.refVisual,
            (_, 2) => Store.linesman1Visual,
            (_, 3) => Store.linesman2Visual,
            (_, 4) => Store.physioVisual,
            (_, 5) => Store.medicVisual,
            _ => throw new ArgumentOutOfRangeException(nameof(index), index, "The officials are numbered from 1 to 5."),
        };
        // The animation node is filed under the entity's id and the visuals under the person,
        // because later lookups come with one or the other.
        VisualEngineManager.AnimationPlayer.AddNode(id, visuals.animationPlayerNode);
        PlayerVisualStore.SetPlayerVisuals(person, visuals);
    }

    /// <summary>The players turn their trunks after it; an official only turns his head.</summary>
    private static void LetOfficialsWatchTheBall()
    {
        foreach (PlayerVisuals official in (PlayerVisuals[])[Store.refVisual, Store.linesman1Visual, Store.linesman2Visual])
        {
            IKControl control = official.playerObject.Get<IKControl>()!;
            // The two roles exclude each other, and both are set before SetupIKController runs so
            // that it can find them in place.
            control.isReferee = official == Store.refVisual;
            control.isLinesman = !control.isReferee;
            control.SetupIKController(official.playerAnimObject, official.playerBones);
        }
    }

    /// <summary>
    /// The scene's own events are added to, while the bridge's slots are assigned, so binding again
    /// replaces a slot but would add a second handler to an event.
    /// </summary>
    private void BindFigures(PlayerObjectBridge slots)
    {
        Scene.SetPlayerActive += static (player, isActive) => Figure(player).SetActive(isActive);
        // The collider is off during editing and on otherwise; a figure without one is left alone.
        Scene.UpdatePlayerCollider += static (player, isEditing) => Figure(player).Get<CapsuleCollider>()?.Enabled = !isEditing;
        slots.GeneratePlayerModels = PlayerVisualStore.GenerateVisuals;
        // Takes a kind of official, unlike the scene's event above, which takes a single player.
        slots.SetPlayerActive = SetPitchPersonActive;
        slots.GetPlayerPosition = static player => Figure(player).Position;
        slots.GetPlayerHeight = static player => VisualsOf(player).playerHeight;
        slots.GetPlayerHead = static person => VisualsOf(person).playerHead;
        slots.GetPlayerObjectName = static player => Figure(player).Name;
        slots.GetPlayerTransform = static person => PlayerVisualStore.GetPlayersTransform(person.m_Pointer);
        slots.GetPlayerObjectFromID = PlayerVisualStore.GetPlayersTransform;
        // Gives null when the figure has no body model among its children; the gloves below behave
        // alike.
        slots.GetPlayerBodyReference = static player => Figure(player).GetInChildren<PlayerModelBase>()?.GetCharcterBody();
        slots.GetPlayerGlovesReference = static player => Figure(player).GetInChildren<CharacterGloves>();
        slots.GetTimeSubIsOffPitch = SubActionEvent.GetTimePlayerLeavesPitch;
        slots.StashRunTimeline = static person => NodeOf(person).StashRunTimeline();
        slots.StashRotTimeline = static person => NodeOf(person).StashRotationTimeline();
        slots.ApplyRunTimeline = static person => NodeOf(person).ApplyRunTimelineStash();
        slots.ApplyRotTimeline = static person => NodeOf(person).ApplyRotationTimelineStash();
        // The person is ignored: whoever is passed, the hold manager is told to drop the ball.
        slots.ForceDropBall = _ => VisualEngineManager.m_HoldBallManager.ForceDropBall();
        // The rotation is read from the player at the moment of the call, so it must already be
        // applied by then. The third argument is not used.
        slots.OnRotationApplied = (player, start, _) => ActionEventTimeline.AddEvent(
            new RotationSyncActionEvent(start, SubjectManager.GetAESubject(player.m_Pointer)!) { Rot = player.rot });
        slots.DrawMatchEditorAnimations = DrawMatchEditorAnimationData;
    }

    /// <summary>
    /// A player without a circle is passed over in silence, so callers need not check for one.
    /// </summary>
    private static void BindMarkers(PlayerObjectBridge slots)
    {
        // Comparing with true turns a missing circle into the answer false.
        slots.GetPlayerNameShowing = static player => Circle(player)?.showName == true;
        slots.SetShowName = static (player, show) => Circle(player)?.showName = show;
        slots.SetCircleVisibility = static (player, show) => Circle(player)?.Object.SetActive(show);
        slots.SetFeetCircleVisibility = static (player, show) => Circle(player)?.animatedRing.SetActive(show);
        slots.ShowDirectionArrow = static (player, show) => Circle(player)?.ShowDirectionArrow(show);
        slots.SetDirectionArrowRotation = static (player, rotation) => Circle(player)?.SetDirectionArrowRotation(rotation);
        slots.ShowPowerIndicator = static (player, show) => Circle(player)?.ShowPowerIndicator(show);
        slots.SetPowerIndicator = static (player, power) => Circle(player)?.SetPowerIndicator(power);
        // Only a MatchPlayerCircle can show energy; with another kind of circle the cast gives
        // null and nothing happens.
        slots.ShowEnergyIndicator = static (player, show) => (Circle(player) as MatchPlayerCircle)?.SetQevEnergyVisible(show);
        slots.SetEnergyIndicator = SetEnergyIndicator;
        slots.ShowFocusArrow = ShowFocusArrow;
        slots.SetHovered = static (player, show) => Circle(player)?.SetHovered(show);
        slots.SetSelected = static (player, show) => Circle(player)?.SetSelected(show);
        slots.SetFitnessVisible = static (player, show) => Circle(player)?.SetFitnessVisible(show);
        slots.SetFitness = static (player, longTerm, shortTerm) => Circle(player)?.SetFitness(longTerm, shortTerm);
        slots.SetThreatVisible = static (player, show) => Circle(player)?.SetThreatVisible(show);
        slots.SetThreat = static (player, threat) => Circle(player)?.SetThreat(threat);
        slots.DrawFormationLine = static (player, to, isFree) => Circle(player)?.DrawFormationLine(to, isFree);
        slots.DrawFormationLineTemp = static (player, to, isFree) => Circle(player)?.DrawFormationLineTemp(to, isFree);
        slots.HideFormationLine = static player => Circle(player)?.HideFormationLine();
        slots.HideFormationLineTemp = static player => Circle(player)?.HideFormationLineTemp();
        slots.HideFormationZone = static player => Circle(player)?.HideFormationZone();
        // The captured run is taken apart here, so the circle depends on its gradient and points
        // but not on the run's type.
        slots.ShowRun = static (player, run) => Circle(player)?.DrawRun(run.lineGradient, run.runPoints, run.currentRunPoints);
        slots.HideRun = static player => Circle(player)?.HideRun();
    }

    private static PlayerVisuals VisualsOf(cPerson person) => PlayerVisualStore.GetPlayerVisuals(person.m_Pointer);

    /// <summary>
    /// Callers use the result without a null check, so the person's visuals must have been
    /// registered first.
    /// </summary>
    private static SceneObject Figure(cPerson person) => VisualsOf(person).playerObjectTransform;

    private static PlayerDetailsCircleController? Circle(cPlayer player) => VisualsOf(player).playerCircle;

    /// <summary>
    /// Found by the person's id, not by m_Pointer as the visuals are. The node must exist, since
    /// callers use it at once.
    /// </summary>
    private static AnimationPlayerNode NodeOf(cPerson person) =>
        VisualEngineManager.AnimationPlayerNodeRepository!.GetPlayerAnimationNode(person.Id)!;

    /// <summary>
    /// One call for LINESMAN switches both linesmen. A type that is not listed yields an empty
    /// array, so nothing changes.
    /// </summary>
    private static void SetPitchPersonActive(CharacterData.Type type, bool state)
    {
        PlayerVisuals[] officials = type switch
        {
            CharacterData.Type.REFEREE => [Store.refVisual],
            CharacterData.Type.PHYSIO => [Store.physioVisual],
            CharacterData.Type.MEDIC => [Store.medicVisual],
            CharacterData.Type.LINESMAN => [Store.linesman1Visual, Store.linesman2Visual],
            _ => [],
        };
        foreach (PlayerVisuals official in officials)
            official.playerObject.SetActive(state);
    }

    /// <summary>
    /// While the scene is paused by hand the shown energy stays at its last value.
    /// </summary>
    private static void SetEnergyIndicator(cPlayer player, float energy)
    {
        if (!Scene.manualPaused)
            (Circle(player) as MatchPlayerCircle)?.SetQevEnergy(energy);
    }

    private static void ShowFocusArrow(cPlayer player, bool show, Colour colour)
    {
        // The arrow is looked up by its path below the circle, so renaming either object there
        // would quietly stop it from showing.
        if (Circle(player)?.Object.Find("Focus/FocusArrow") is not { } arrow)
            return;
        arrow.SetActive(show);
        // The colour is set only when the arrow is shown; hiding leaves the old one in place.
        if (show)
            arrow.Get<PlateModel>()?.Colour = MatchPlayerCircle.OnGrass(colour);
    }
}
