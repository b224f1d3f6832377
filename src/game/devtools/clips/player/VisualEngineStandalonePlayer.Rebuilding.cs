/*
 * Turns the current clip back into live playback. RecreateDataFromFile leads: its first call
 * creates the figures, and each call refills the players' timelines, then the ball, the holds and
 * the sounds, and ends with one step at StartTime. The span to be played grows out of the run
 * timelines while Rebuild goes through the players, so whatever reads StartTime or EndTime must
 * come after that loop. Old content is cleared before new is added, since the nodes and the
 * manager are kept from clip to clip.
 */
namespace VisualEngine.StandalonePlayer;

public sealed partial class VisualEngineStandalonePlayer
{
    private const float PathStepSeconds = 0.1f, PathStaysSeconds = 99, LongestPathSeconds = 120;
    private const float TakesPartMetres = 0.1f;

    private static readonly Colour pathColour = new(0, 0, 1);

    /// <summary>Puts the current clip in the place of whatever was played. The figures stay those of the first clip.</summary>
    public void RecreateDataFromFile()
    {
        // Needs a current clip, for EventSampled is null until one has been sampled or loaded.
        // LoadClip sees to that by loading first.
        VESP_Event clip = VEPlayerSerializer.EventSampled!;
        if (!isInit)
            GenerateCharacters(clip);
        isInit = true;
        (StartTime, EndTime) = (Unset, -Unset);
        foreach (VESP_Player player in clip.Players)
            Rebuild(player);
        // The unset ends lie the wrong way round, 100,000,000 before -100,000,000, so start stays
        // above end when no player has given a usable time. The clip then shrinks to the single
        // moment of its event.
        if (StartTime > EndTime)
            (StartTime, EndTime, Time) = (clip.metadata.EventTime, clip.metadata.EventTime, clip.metadata.EventTime);

        BallTimeline ball = manager.GetBallTimeline();
        // Only a path with at least one curve section replaces the flight that the ball timeline
        // already has.
        if (Array.Exists(clip.Ball.PhysicsTimeline.BallPath, static flight => flight.CurveSections.Length > 0))
            clip.Ball.PhysicsTimeline.PopulateOriginal(ball.PhysicsBallPathTimeline);
        clip.Ball.ContactBallTimeline.PopulateOriginal(ball.ContactBallPathTimeline, ball);
        manager.m_HoldBallManager.HoldBallTimeline.Clear();
        // Drops holds on a bone that the enum doesn't define, and those whose holder has no
        // figure: they convert to null, which OfType leaves out.
        manager.m_HoldBallManager.HoldBallTimeline.AddRange(
            clip.HoldBallTimeline.Where(static hold => Enum.IsDefined(hold.m_BoneToAttachTo))
                .Select(static hold => hold.ConvertToOriginal()).OfType<HoldBallData>());

        AudioManager.Instance?.Release();
        // Has to come before the loop, which relies on there being an Instance.
        AudioManager.Initialise();
        foreach (VESP_AudioEvent sound in clip.AudioEvents.Where(static sound => Enum.IsDefined(sound.Sound)))
            AudioManager.Instance!.AddSound(sound.ConvertToOriginal());
        // Has to follow the rebuilding: it measures at the final StartTime and EndTime, and
        // Rebuild switches the figures on again.
        HideBystanders(clip);
        manager.UpdateStep(StartTime, StartTime, updateEvents: false);
    }

    /// <summary>
    /// Runs once, guarded by isInit. The kits are filled before the handler that reads them is
    /// registered, and both are ready before the figures are generated.
    /// </summary>
    private void GenerateCharacters(VESP_Event clip)
    {
        StandaloneVisualEngine_KitVisuals.PopulateKits(HomeKit, AwayKit, HomeKeeper, AwayKeeper);
        MatchdayData.instance.GetTeamKitLogoHandler.Register(StandaloneVisualEngine_KitVisuals.AssignMaterial);
        PlayerVisualStore.GenerateVisualsWithoutFixture(
            Describe(clip.HomePlayers, "Robin", "Home"), Describe(clip.AwayPlayers, "Kim", "Away"));
    }

    private static Dictionary<EntityId, StandaloneVisualEngine_PlayerVisuals> Describe(
        VESP_Player[] players, string forename, string side)
    {
        Dictionary<EntityId, StandaloneVisualEngine_PlayerVisuals> described = [];
        // The order of the array decides the role: index 0 becomes the keeper, and players beyond
        // NUM_PLAYERS are left out. A third home player with ID 7 is named Home7 and gets index 2.
        // The looks are drawn at random, as the clip's data is not asked for them.
        foreach ((int i, VESP_Player player) in players.Take(PlayerVisualStore.NUM_PLAYERS).Index())
        {
            described[new EntityId(player.ID)] = new StandaloneVisualEngine_PlayerVisuals(
                forename, $"{side}{player.ID}", i, IsKeeper: i == 0, IsHome: side == "Home", skinColour: Chance.Range(1, 6),
                hairStyle: Chance.Range(1, 12), hairColour: Chance.Range(1, 8), facialHair: Chance.Range(1, 6));
        }
        return described;
    }

    /// <summary>Somebody who was not in the first clip has no figure, and is left out.</summary>
    private void Rebuild(VESP_Player player)
    {
        if (manager.AnimationPlayer.GetNode(new EntityId(player.ID)) is not { } node)
            return;
        node.OverrideRunTimeline.Cleanup();
        node.RunTimeline.OverrideRunTimeline(
            [.. player.vESP_RunAccelerationChanges.Select(static section => section.ConvertToOriginal())]);
        (float start, float stop) = (node.RunTimeline.Start, node.RunTimeline.Stop);
        // Zero or less counts as no time. Starts of 50 and 48 give a StartTime of 48, and Time
        // moves along so that playing begins there.
        if (start > 0 && start < StartTime)
            Time = StartTime = start;
        if (stop > 0 && stop > EndTime)
            EndTime = stop;
        node.OverrideRunTimeline.Runs.AddRange(player.vESP_Runs.Select(run => run.ConvertToOriginal(node.OverrideRunTimeline)));
        DrawPath(node, start, stop);

        node.RotationTimeline.DumpTimeline();
        foreach (VESP_RotationAccelerationChange section in player.vESP_RotationAccelerationChanges)
        {
            node.RotationTimeline.addSection(
                section.ang, section.vel, section.acc, section.StartTime, PlayerMovementLogicSourceType.Unknown, 0);
        }
        node.OverrideRotationTimeline.Rotations.Clear();
        player.OverrideRotations.PopulateOverrideRotationTimeline(node.OverrideRotationTimeline);
        node.ClearAnimations();
        foreach (PlayableGraphClipInstruction piece in player.vESP_Animations.Select(static piece => piece.ConvertToOriginal()))
        {
            // A name that the library lacks leaves the piece without a clip, so it is passed over
            // and the rest still plays.
            if (piece.GetClip() != null)
                node.AddAnimationToPlay(piece);
        }
        node.PlayerTransform.SetActive(true);
        Replace(node.OverrideSegments, player.RunOverrideInfo.Select(static segment => segment.ConvertToOriginal()));
        Replace(node.OverrideRotationSegments, player.RotOverrideInfo.Select(static segment => segment.ConvertToOriginal()));
        Replace(node.RotationTimeline.rotationTargets,
            player.vESP_RotationTargets.Select(static target => target.ConvertToOriginal()));
    }

    private static void DrawPath(AnimationPlayerNode node, float start, float stop)
    {
        if (ME.Debug.LineDrawn == null)
            return;
        // The clamp makes a negative span draw nothing and cuts a long one at 120 s, which is
        // about 1,200 lines for one player.
        int steps = (int)(Math.Clamp(stop - start, 0, LongestPathSeconds) / PathStepSeconds);
        for (int i = 0; i < steps; i++)
        {
            float time = start + i * PathStepSeconds;
            Debug.DrawLine(
                node.GetRunPosition(time), node.GetRunPosition(time + PathStepSeconds), pathColour, PathStaysSeconds);
        }
    }

    private void HideBystanders(VESP_Event clip)
    {
        foreach (VESP_Player player in clip.Players)
        {
            // Standing less than 0.1 m from the origin at both ends counts as taking no part. A
            // figure at 0.05 m at the start and 3 m at the end stays visible.
            if (manager.AnimationPlayer.GetNode(new EntityId(player.ID)) is { } node
                && IsAtOrigin(StartTime) && IsAtOrigin(EndTime))
                node.PlayerTransform.SetActive(false);

            bool IsAtOrigin(float time) => node.GetRunPosition(time).Length() < TakesPartMetres;
        }
    }

    /// <summary>
    /// Keeps the list object and changes only its content. The items are often a lazy query that
    /// runs after the clearing, so they must not be drawn from the same list.
    /// </summary>
    private static void Replace<T>(List<T> list, IEnumerable<T> items)
    {
        list.Clear();
        list.AddRange(items);
    }
}
