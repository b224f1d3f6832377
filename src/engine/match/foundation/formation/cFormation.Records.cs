namespace ME;

public static partial class cFormation
{
    /// <summary>A side's shape, worked out once for each engine state.</summary>
    public class FormationReport
    {
        public cFormationEdges formationEdges = new();
        public float defensiveSqueeze;
        public float defensiveSway;
        public bool defendersSprint;
        public float midfieldSqueeze;
        public float midfieldPush;
        public float midfieldSway;
        public float forwardPush;
        public float forwardsTrackback;
        public int playersBehindBall;

        /// <summary>By team position less one, in the side's own frame.</summary>
        public Vector2[] formationPositions = [];

        public void Clear()
        {
            defensiveSqueeze = 0;
            playersBehindBall = 0;
            formationEdges.Reset();
        }
    }

    public class cFormationEdges
    {
        public float backline;
        public float defMidLine;
        public float midLine;
        public float attMidLine;
        public float frontline;
        public float centerL;
        public float centerR;
        public float wideL;
        public float wideR;
        public float wideBackline;

        /// <summary>The wide back line keeps its value.</summary>
        public void Reset()
        {
            backline = defMidLine = midLine = attMidLine = frontline = 0;
            centerL = centerR = wideL = wideR = 0;
        }
    }

    /// <summary>How many players of each kind a line-up has.</summary>
    public class FormationCounts
    {
        public int totalDLR;
        public int totalDMC;
        public int totalDMLR;
        public int forwards;
        public int attackingMidfielders;
        public int midfielders;
        public int defensiveMidfielders;
        public int defenders;

        public void Reset()
        {
            totalDLR = totalDMC = totalDMLR = 0;
            forwards = attackingMidfielders = midfielders = defensiveMidfielders = defenders = 0;
        }
    }

    public class cFormationOptions
    {
        public float jiggleDist;
        public float pullScale;
        public float biasMod;
        public bool destOffside;
        public float maxTime;
        public float speed;
        public List<int>? playersToIgnore;
        public cRange? pause;
        public bool throwin;
        public bool freeKick;
    }

    /// <summary>What the formation pass at the end of a state starts from.</summary>
    public class cFormationParams
    {
        public enum FormationScenario
        {
            Undefined, PlayerInControl, OutOfPlay, KeeperSave, HittingPost, FreeKick, GoalKick, KeeperKick, ThrowIn
        }

        public FormationScenario scenario;
        public bool isSet;
        public cTeam? team;
        public float time;
        public v3d ballPos;
        public TeamID teamInPlay = TeamID.UNDEFINED;
        public float attackBias;
        public float defenceBias;

        public void Set(FormationScenario scenario, cTeam? team, float time, v3d ballPos, TeamID teamInPlay,
            float attackBiasMod, float defenceBiasMod)
        {
            this.scenario = scenario;
            this.team = team;
            this.time = time;
            this.ballPos = ballPos;
            this.teamInPlay = teamInPlay;
            attackBias = attackBiasMod;
            defenceBias = defenceBiasMod;
            isSet = true;
        }

        public void Reset()
        {
            isSet = false;
            scenario = FormationScenario.Undefined;
        }
    }
}
