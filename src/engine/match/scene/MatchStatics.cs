using Assets.Character;

namespace ME;

/// <summary>
/// The one place where all that a match leaves in static fields is cleared. A static that belongs to a match is reset here;
/// one that rightly stays is marked <see cref="OutlivesMatchAttribute"/>. A test names every other.
/// </summary>
public static class MatchStatics
{
    /// <summary>Before a match is prepared and after it is dropped. It empties the hub and every slot and listener.</summary>
    public static void Reset()
    {
        ResetHub();
        ResetScene();
        ResetStadium();
        ResetEngine();
        ResetControls();
        ResetRules();
        ResetEvents();
        ResetRecords();
        ResetCharacters();
    }

    private static void ResetHub()
    {
        MatchdayData.instance.Reset();
        MatchdayData.instance.ReleaseMatch();
        MatchdayData.instance.SetIsMultiplayerMatch(false);
        MatchdayData.instance.g_tacticinfo = new();
        MatchdayFeatures.Reset();
        (MatchData.ReadyForSeControllerStart, MatchData.AheadTime) = (false, 0);
    }

    private static void ResetScene()
    {
        SeController.instance = null!;
        SeController.highlightMode = SeController.HIGHLIGHT_KEY;
        SeController.quickMatchShowingHighlight = false;
        SeController.refereeActionStarted = true;
        (SeController.NUM_PLAYERS, SeController.FrameDeltaTime) = (18, 0);
        (SeController.localPos, SeController.localEuler, SeController.localScale) = (default, default, Vector3.One);
        SeController.OnStartSeController = SeController.OnStartSeControllerDone = SeController.OnUpdateSeController = null;
        (SeController.OnStartReplay, SeController.StaticCleanup, SeController.MatchOverVorn) = (null, null, null);
        (SeController.m_debugReadout, SeController.m_debugReadoutStates) = (null, null);
        (MatchLighting.instance, MatchAudio.instance) = (null, null);
        (MatchCameraController.instance, MatchCameraSettingTree.instance, CutScenesController.instance) = (null, null, null);
        (VornCameraController.Instance, VornCameraController2.Instance, VornReplayCameraController.Instance) = (null, null, null);
        CoreMatchCameraBackend.Instance?.Release();
        MatchStadiumDelegates.Reset();
        PageSlots.Reset();
        MatchEngineBridge.instance = null;
        MatchEventTranslator.s_eventsOnHold.Clear();
        (cBall.OnSectionAdded, cBall.OnSectionRemoved, cBall.OnHoldAdded, cBall.ShownPosition) = (null, null, null, null);
        VisualEngine.VisualEngineManager.ResetStatics();
    }

    private static void ResetStadium()
    {
        (StadiumGenerator.instance, StadiumGenerator.seatsMaterial) = (null, null);
        (MatchBillboardController.instance, LoadBannerMaterial.bannerMaterial) = (null, null);
        Crowds.FlagPlacementController.NullifyInstance();
        Crowds.CrowdPyroEffects.NullifyInstance();
        Crowds.CrowdFlag.ForgetMaterials();
    }

    private static void ResetEngine()
    {
        cSoccerEngine.instance = null!;
        cMatch.instance = null!;
        cMatch.StopsOnFault = false;
        (cMatch.OnSwitchTeamInPlay, cMatch.OnChopHistory, cMatch.LastRollback) = (null, null, null);
        cTimescale.MATCH_DURATION = 5;
        (Match.SimTime, Match.TimelineID) = (0, 0);
        (DeterministicRandoms.Match, DeterministicRandoms.Noise) = (new(1), new(1));
        EntityId.EntityIDCleanup();
        Person.s_GlobalPersonLookUp.Values.FirstOrDefault()?.match?.Cleanup();
        Person.s_GlobalPersonLookUp.Clear();
        cPerson.collisionCount = 0;
        cDebugMatch.taggedPlayer = cDebugMatch.draggedPlayer = null;
        cNewRun.LastRunOfPlayerToPerformTackle = null;
        PlayerMovementModelProvider.s_Instance = null;
        cTeam.OppSubs = [];
        FormationParameters.current = null;
        cDecisionData.Forget();
        cMatchSetup.attr = null;
        foreach (DecisionWeight weight in cMatchSetup.PlanWeights)
            weight.Reset(0);
    }

    private static void ResetControls()
    {
        SwipeKickInputController.Instance = new();
        (SwipeKickInputController.OnDefensiveSwitch, SwipeKickAreaController.Instance) = (null, null);
        TackleLineUI.instance = new();
        (TackleInputStore.GetTacklingPlayerFromInput, TackleInputStore.GetSlideTacklingPlayerFromInput) = (null, null);
        (cPlayer.IsUserHoldingKeeperCharge, cPlayer.OnUserSlideTackle, cTeam.CanPerformSlideTackle) = (null, null, null);
        cPlayer.qevDefensive = cPlayer.playerRunningDown = cPlayer.playerToMoniter = cPlayer.DefensivePlayerAtSlideInput = null;
        cPlayer.LastInputTackleTime = cPlayer.LastSuccessfulSlideContact = -1;
        cPlayer.LastSlideInput = cPlayer.LastSuccessfulSlide = -1;
        cPlayer.TackleAttempted = cPlayer.TackleSuccess = false;
    }

    private static void ResetRules()
    {
        ModularMatchLoader.CleanupStaticDelegates();
        ModularMatchSections.isSuperSlide = ModularMatchSections.isSuperTackle = ModularMatchSections.isBotSuperSprint = false;
        ModularMatchSections.PlayerOnBallAtSuperTackle = 0;
        ModularMatchSections.CanUseDribbleBoost = ModularMatchSections.CanUseSuperSprint = true;
        Qev_SpecialAbilitiesData.InDribbleBoost = Qev_SpecialAbilitiesData.InSuperSprint = false;
        cPlayer.OnAbilityRefund = null;
        cPlayer.PlayerInterceptCleanup();
    }

    private static void ResetEvents()
    {
        (MEEventManager.OnMEEventGenerated, MEEventManager.OnMatchEnded) = (null, null);
        MEEventHelpers.s_lastDeadball = -1;
        SubMEEvent.ResetLeavePitchTime();
        MatchEventESIConverter.instance = null;
    }

    private static void ResetRecords()
    {
        BallPositionRecorder.instance = null;
        TouchesMoniter.instance = null;
        TouchesMoniter.CanRecordTouches = false;
        MatchEventManager.instance = null;
        PlayerPositionRecorder.instance = null;
        HeatmapController.instance = null;
    }

    private static void ResetCharacters()
    {
        VisualEngine.PlayerVisualStore.Cleanup();
        MatchVisualCache.ResetCache();
        LicencedKitData.UnloadAllKitMaterials();
        PlayerModelGenerator.instance = null;
        PlayerModelStaticData.ShouldStripHDFaces = null;
        KitTextCreator.DisplayPlayerNames = true;
        CamFacingBillboard.matchQuitting = false;
    }
}
