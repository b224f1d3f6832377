using Zavo;

namespace VelderSpace;

public static partial class WireTable
{
    /// <summary>What travels of each record, in this order.</summary>
    private static readonly (Type Record, string Fields)[] records =
    [
        (typeof(FixtureInformation), "Data"),
        (typeof(FixtureInformation.FixtureData),
            "seed extraTime historyLength tournName referee stadium date capacity attendance pitch pitchEntrance home away "
            + "isLeg2 leg1HomeScore leg1AwayScore penalties isInternationalMode"),
        (typeof(FixtureInformation.PitchData), "size friction"),
        (typeof(FixtureInformation.PitchSize), "x y"),
        (typeof(FixtureInformation.PitchPosition), "x y"),
        (typeof(FixtureInformation.TeamData),
            "uid clubDataID name nameShort manager isAI kitID kitIDAway kitStyle kitStyleAway colour colourAway numberColour "
            + "numberColourAway inst sponsorID sponsorLogoFile logoFilename formations formationID direction players"),
        (typeof(cTactics.Instructions),
            "formationid attackingstyle counterattack menbehindball width mentality passingstyleid playoffside pressingid "
            + "tacklingstyle tempoid workrateid formationFluidityid sweeperKeeper timewasting tightmarking useplaymaker "
            + "usetargetman plyrinst playerRoles attforwards attmidfielders attwingers attbuildupplay backline creativity "
            + "captain penaltytaker deadballtakerleft deadballtakerright cornertakerleft cornertakerright captainid "
            + "penaltytakerid deadballtakerleftid deadballtakerrightid cornertakerleftid cornertakerrightid FormationGrid "
            + "ChemistryScores"),
        (typeof(cTactics.FormationPosData), "pos defaultInstructions"),
        (typeof(ME.Data.PlayerData),
            "foreName surName kitName pos id injType foot rating number height weight preferredPosition "
            + "aerialAbility pace strength aggression composure concentration creativity leadership movement positioning "
            + "workRate commandOfArea distribution handling oneOnOnes shotStopping flair marking tackling finishing dribbling "
            + "longshots crossing control longPassing passing corners freekicks penalties stamina volleying workrate fitness "
            + "savingPenalties skinColour hairStyle hairColour facialHair longSleeves"),
        (typeof(ME.Data.PlayerData.Attribute), "value modded unmoddedValue"),
        (typeof(cTactics), "inst lineUp time pending ready"),

        (typeof(VornSkipEvent), "StartTime EndTime ID"),
        (typeof(VornSkipUpdateEvent), "skipID playerID"),

        (typeof(TeamData), "uid Name isBot Badge Kit Banner Stadium Tactics PlayerData"),
        (typeof(TeamBadgeData), "ID id PrimaryColour SecondaryColour TertiaryColour"),
        (typeof(TeamKitData), "id PrimaryColour SecondaryColour TertiaryColour"),
        (typeof(TeamBannerData), "ID"),
        (typeof(TeamStadiumData), "Name Color Pitch StadiumPieces"),
        (typeof(TeamStadiumPieces), "Capacity Part PieceLevel PieceLocation"),
        (typeof(TeamTacticsData), "FormationID Lineup"),
        (typeof(Zavo.Player),
            "PlayerID GamesPlayed GoalsScored CleanSheets Assists ManOfTheMatch LastMatchRating TrainedAbilities "
            + "PreMatchBoost Duration"),
        (typeof(TrainedAbility), "AbilityID Duration MaxDuration PreloadedAbility"),
        (typeof(Zavo.PlayerData),
            "PlayerID PlayerDataID CountryDataID Position Rating Forename Surname Foot Height Weight HairColour HairStyle "
            + "SkinColour FacialHair CardType Value DOB PhotoFileName PhotoFileNameAction ClubID LeagueID ClubDataID "
            + "LeagueDataID LeagueCountryID PlayerAttributes MainAbility SecondaryAbility"),
        (typeof(PlayerAttributes),
            "Leadership LongPassing LongThrows Creativity Movement Finishing Longshots Crossing Volleying Pace Passing "
            + "Strength AerialAbility Aggression WorkRate Stamina Composure Flair Dribbling Control Corners Freekicks "
            + "Penalties Marking Tackling Positioning Concentration Determination GkCommandOfArea GkDistribution GkHandling "
            + "GkOneOnOnes GkShotStopping GkPositioning GkSavingPenalities"),
        (typeof(ResultData),
            "matchReward divisionUpdate momPlayerID cashAmount creditsAmount momPlayerData staminaReward packStaminaTime "
            + "battlePassData"),
        (typeof(MatchReward), "packData slotAvailable"),
        (typeof(BaseTimePack), "PackID PackOpenTime ExpirationTime"),
        (typeof(DivisionUpdate), "reward promoType cash"),
        (typeof(BattlePassData), "BPXPAdded BPLevelUpAmt BPXPDetailed"),
        (typeof(BPXPDetailed), "playGameXP matchResultXP cleanSheetXP goalXP"),
    ];
}
