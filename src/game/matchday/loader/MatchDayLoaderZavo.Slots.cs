using Assets.Character;
using ME.MatchdayEvent;
using VisualEngine;
using static ME.engineStates;
using Quality = Zavo.GraphicsQualitySettings.GraphicsQualitySetting;

namespace Zavo;

// What the match asks of the game. All that steers the simulation is answered by MatchAnswers.
public partial class MatchDayLoaderZavo
{
    private readonly List<(PlateModel Circle, Colour Colour)> feetCircles = [];

    private static Quality CurrentQuality => GraphicsQualitySettings.Stored;

    private void FillSlots()
    {
        AnswerAboutTheGame(matchdayData);
        AnswerAboutTheScene(matchdayData);
        PassOnToTheInterface(matchdayData);
        matchdayData.GetPlayerCircleHandler.Register(DrawCircle);
        matchdayData.EndMatchHandler.Register(EndMatch);
        KitTextCreator.DisplayPlayerNames = MatchdayData.UsePlayerData;
        AssignQualitySettingsDelegates(matchdayData);
        VisualEngineManager.DoWeCareAboutFacingBall = static time => Scene.match.GetStateFromHistory(time)?.engineStateVal
            is not (MATCH_END or OUT_OF_PLAY or MATCH_END_DEPART or HALF_END_DEPART or HALF_END_DEPART_END);
    }

    private static void AssignQualitySettingsDelegates(MatchdayData hub)
    {
        hub.ShouldStripCutscenes = static () => false;
        PlayerModelStaticData.ShouldStripHDFaces = static () => false;
    }

    private static void AssignSpecialAbilityDelegates(MatchdayData hub)
    {
        MatchAnswers.GiveForAbilities(Scene);
        hub.VisualEventHandler.Register(static effect => SpecialAbilityController.Instance?.GetVisualEffect(
            SpecialAbilityController.PlayerOf(effect.PlayerID, effect.TeamID)!, effect.Time, effect.SpecialAbility));
        hub.SoundEventHandler.Register(static effect => SpecialAbilityController.Instance?.GetSoundEffect(
            SpecialAbilityController.PlayerOf(effect.PlayerID, effect.TeamID)!, effect.Time, effect.SpecialAbility));
        hub.GetAbilityActivation = static type =>
            SpecialAbilityController.Instance?.SpecialAbilities.GetValueOrDefault(type)?.ActivationContainer;
    }

    private static void AnswerAboutTheGame(MatchdayData hub)
    {
        hub.CountryIDHandler.Register(static id => MatchCards.RecordOf(id)?.CountryDataID ?? 0);
        hub.GetTeamLogoFilenameHandler.Register(
            static side => Fixture.CurrentFixture!.GetTeamData(side == 0 ? TeamID.HOME : TeamID.AWAY).logoFilename);
        hub.GetTranslation.Register(Translation.GetText);
        hub.TemplateReplace.Register(static text => Translation.TemplateReplace(text.OriginalString, text.Replacements));
        hub.GetPlayerStat.Register(static wanted => StatOf(wanted));
        hub.GetPlayerStatAverage.Register(
            static wanted => StatOf(wanted) / Math.Max(StatOf(wanted with { StatType = (int)MatchdayStatType.Appearances }), 1));
        hub.GetCardColourHandler.Register(static () => Colour.White);
        hub.AudioHandler.Register(static () =>
        {
            if (AudioController.Instance.Exists())
                AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
        });
        hub.ShouldDisplayTransitionSwipe = static () => true;
        hub.GetTransitionSpriteElements = static () => [.. ResourceController.GetMatchTransitionSprites().OfType<object>()];
        hub.GetTargetFramerate = GraphicsQualitySettings.GetFramerateTarget;
        hub.GetQualitySettingIndex = static () => (int)CurrentQuality;
        hub.IsGameInLowQuality = GraphicsQualitySettings.IsSetToLowQuality;
        hub.SetPlayerCardBacking.Register(LoadCardBacking);
        hub.GetNerfedPlayerRating.Register(
            static id => MatchCards.RecordOf(id) is { } record ? ClubHelpers.GetDeductionDisplay(record) : 0);
    }

    /// <summary>A card counts what it did for the club; no record by season is kept.</summary>
    private static int StatOf(DelegateStructs.PlayerStatReq wanted)
    {
        if (MatchCards.RecordOf(wanted.PlayerID) == null || Account.GetPlayer(wanted.PlayerID) is not { } card)
            return 0;
        return (MatchdayStatType)wanted.StatType switch
        {
            MatchdayStatType.Goal => card.GoalsScored,
            MatchdayStatType.Assist => card.Assists,
            MatchdayStatType.Appearances => card.GamesPlayed,
            MatchdayStatType.ManOfTheMatch => card.ManOfTheMatch,
            MatchdayStatType.CleanSheets => card.CleanSheets,
            _ => 0,
        };
    }

    private static void AnswerAboutTheScene(MatchdayData hub)
    {
        hub.GetMatchBallTransformHandler.Register(static () => Scene.ballVisual);
        hub.GetActiveMatchCameraHandler.Register(static () => MatchCameraController.instance?.GetActiveCamera());
        hub.GetOverviewParentHandler.Register(static () => MatchdayUIBase.overviewScreen);
        hub.GetSeControllerTimeHandler.Register(static () => Scene.time);
        hub.GetMatchTimeHandler.Register(static () => Scene.match.time);
        hub.GetDebugSpeedHandler.Register(static () => Scene.debugGameSpeed);
        hub.SetDebugSpeedHandler.Register(static speed => Scene.debugGameSpeed = speed);
        hub.GetSpeedLevelHandler.Register(static () => Scene.speedLevel);
        hub.IsInFastModeHandler.Register(static () => SeController.InFastMode);
        hub.IsInReplayHandler.Register(static () => Scene.IsInReplay);
        hub.ArePlayersVisibleHandler.Register(static () => CutScenesController.instance?.PlayersVisible == true);
        hub.ShowDebugMarkingsHandler.Register(static () => Scene.showDebugMarkings);
        hub.UseFloodLightsHandler.Register(static () => Scene.useFloodLights);
        hub.DoesSoccerEngineExistHandler.Register(static () => Scene != null);
        hub.DoesMatchExistHandler.Register(static () => Scene?.match != null);
        hub.IsInHightlightHandler.Register(static () => Scene.match.highlightState != cMatch.IN_HIGHLIGHT);
        hub.IsPlayerOnBallHandler.Register(static () => Scene.GetCurrentPlayerOnBall() is { } player
            && VisualEngineManager.instance!.m_HoldBallManager.IsPlayerCurrentlyHoldingBall(
                PlayerVisualStore.GetPlayerVisuals(player.Id)));
        hub.CanHoldBallInEngineStateHandler.Register(
            static () => Scene.match is
            {
                engineStateVal: PLAYER_IN_CONTROL or KEEPER_KICK_PREPARE or KEEPER_MAKING_SAVE or THROW_IN_PREPARE
                    or GOAL_KICK_PREPARE or CORNER_PREPARE or PENALTY_PREPARE or SHOOTOUT_PREPARE
            } or { nextEngineStateVal: KEEPER_MAKING_SAVE } or { action: actions.CATCH_BALL });
    }

    private void PassOnToTheInterface(MatchdayData hub)
    {
        hub.GoalScoredUIHandler.Register(MatchStateUIEventGenerator.Goal);
        hub.ShotTakenUIHandler.Register(MatchStateUIEventGenerator.Shot);
        hub.CardShownUIHandler.Register(card =>
        {
            MatchStateUIEventGenerator.Card(card);
            NoteInTactics(card);
        });
        hub.CornerGivenUIHandler.Register(MatchStateUIEventGenerator.Corner);
        hub.PossessionBarUIHandler.Register(MatchStateUIEventGenerator.Possession);
        hub.GoalScored.Register(
            goal => uiEvents.Emit(new PlayerScoredEvent(goal.ScoringTeam, goal.ScoringPlayerId, goal.ScoringPlayerDataId)));
        hub.EndGoalScored.Register(() => uiEvents.Emit(new EndPlayerScoredEvent()));
        hub.ShowMatchPlayerCard.Register(show => uiEvents.Emit(new ShowMatchPlayerCardEvent(show)));
        hub.ShowMatchOverShield.Register(show => uiEvents.Emit(new ShowMatchOverShieldEvent(show)));
        hub.ShowScoreboard.Register(show => uiEvents.Emit(new ShowScoreboardEvent(show)));
        hub.ShowCameraOptions.Register(show => uiEvents.Emit(new ShowCameraOptionsButtonEvent(show)));
        hub.SetPenaltyUIActive.Register(static _ => { });
        hub.ShowOverview.Register(static () => { });
        hub.DeactivateOverviewContent.Register(static () => { });
    }

    private void NoteInTactics(DelegateStructs.CardEvent card)
    {
        if (card.Team != PlayerPuck.GetMyTeam())
            return;
        int playerID = MatchEventManager.Instance.ConvertLineupToPlayerID(card.PlayerID, card.Team);
        events.Emit(card.IsRedCard ? new OnPlayerSentOff(playerID) : new OnPlayerYellowCard(playerID));
    }

    private static async void LoadCardBacking(DelegateStructs.PlayerCardImageAssignment card)
    {
        if (MatchCards.RecordOf(card.PlayerID) is not { } record || card.CardImage is not PlateModel plate)
            return;
        plate.Picture = await AddressablesController.Instance.GetAddressableSprite(
            AddressableData.AddressableSpriteType.SmallPlayerCardImage, record.CardType);
    }

    private void DrawCircle(DelegateStructs.PlayerCircleAssignment player)
    {
        PlayerDetailsCircleController marker = player.Parent.GetInChildren<PlayerDetailsCircleController>()!;
        marker.GetAnimatedRing().SetActive(false);
        if (player.TeamID != PlayerPuck.GetMyTeam() || MatchCards.RecordOf(player.PlayerID) is not { } record)
            return;
        PlateModel flat = marker.GetFeetCircle()!;
        flat.Object.SetActive(CurrentQuality != Quality.High);
        if (CurrentQuality == Quality.High)
            ResourceController.LoadMatchPlayerRing((CardConstants.PlayerCardType)record.CardType, marker.GetAnimatedRing());
        else
            feetCircles.Add((flat, PlayerPuck.GetColorForRating(record.CardType)));
    }

    /// <summary>After the start, which gives every circle its side's colour.</summary>
    private void ColourCircles() => feetCircles.ForEach(static feet => feet.Circle.Colour = feet.Colour);
}
