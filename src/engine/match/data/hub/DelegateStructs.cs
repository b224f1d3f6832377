namespace ME.Data;

/// <summary>What travels through the slots when one value is not enough.</summary>
public static class DelegateStructs
{
    public struct FormationPos(int formationID, int playerID)
    {
        public int FormationID = formationID;
        public int PlayerID = playerID;
    }

    public struct PlayerStatReq(int playerID, int statType)
    {
        public int PlayerID = playerID;
        public int StatType = statType;
    }

    public struct StringReplace(string originalString, Dictionary<string, string> replacements)
    {
        public string OriginalString = originalString;
        public Dictionary<string, string> Replacements = replacements;
    }

    public struct PlayerMaterialAssignment(TeamID team, object material, bool applykit)
    {
        public TeamID Team = team;
        public object Material = material;
        public bool ApplyKitTexture = applykit;
    }

    public struct RefMaterialAssignment(object material)
    {
        public object Material = material;
    }

    public struct BotAbilityCondition(int playerID, int abilityID, TeamID teamID)
    {
        public int PlayerID = playerID;
        public int AbilityID = abilityID;
        public TeamID TeamID = teamID;
    }

    public struct BotAbilityAssignment(int playerID, int abilityID, TeamID teamID, float impactTime, float triggerTime)
    {
        public int PlayerID = playerID;
        public int AbilityID = abilityID;
        public TeamID TeamID = teamID;
        public float ImpactTime = impactTime;
        public float TriggerTime = triggerTime;
    }

    public struct SpecialEffectAssignment(uint playerID, float time, int specialAbility, TeamID teamID)
    {
        public uint PlayerID = playerID;
        public float Time = time;
        public int SpecialAbility = specialAbility;
        public TeamID TeamID = teamID;
    }

    public struct PlayerCardImageAssignment(int playerID, object cardImage)
    {
        public int PlayerID = playerID;
        public object CardImage = cardImage;
    }

    public struct AbilityActivation
    {
        public int PlayerID;
        public bool CurrentlyActive;

        public void SetData(int playerID, bool currentlyActive)
        {
            PlayerID = playerID;
            CurrentlyActive = currentlyActive;
        }

        public readonly bool HasPlayerActivated(int playerID) => playerID == PlayerID && CurrentlyActive;
    }

    public struct PlayerCircleAssignment(SceneObject parent, TeamID teamID, int playerID)
    {
        public SceneObject Parent = parent;
        public int PlayerID = playerID;
        public TeamID TeamID = teamID;
    }

    public struct GoalScoredInfo(TeamID team, int playerId, int playerDataId)
    {
        public TeamID ScoringTeam = team;
        public int ScoringPlayerId = playerId;
        public int ScoringPlayerDataId = playerDataId;
    }

    public struct MatchEndData(int homeScore, int awayScore, int seed, cMatchStats stats,
        cTactics homeTactics, cTactics awayTactics)
    {
        public int HomeScore = homeScore;
        public int AwayScore = awayScore;
        public int Seed = seed;
        public cMatchStats MatchStats = stats;
        public cTactics HomeTactics = homeTactics;
        public cTactics AwayTactics = awayTactics;
    }

    public struct GoalEvent(TeamID team, int playerID, float time)
    {
        public TeamID Team = team;
        public int PlayerID = playerID;
        public float Time = time;
    }

    public struct ShotEvent(TeamID team, int playerID, float time, bool onTarget, bool blocked, bool leadsToGoal)
    {
        public TeamID Team = team;
        public int PlayerID = playerID;
        public float Time = time;
        public bool OnTarget = onTarget;
        public bool Blocked = blocked;
        public bool LeadsToGoal = leadsToGoal;
    }

    public struct CardEvent(TeamID team, int playerID, float time, bool isRedCard)
    {
        public TeamID Team = team;
        public int PlayerID = playerID;
        public float Time = time;
        public bool IsRedCard = isRedCard;
    }

    public struct CornerEvent(TeamID team, int playerID, float time)
    {
        public TeamID Team = team;
        public int PlayerID = playerID;
        public float Time = time;
    }

    public struct PossessionEvent(TeamID team, int playerID, float time)
    {
        public TeamID Team = team;
        public int PlayerID = playerID;
        public float Time = time;
    }

    public struct ReplaceImage(object image, int id)
    {
        public object ImageToReplace = image;
        public int ID = id;
    }
}
