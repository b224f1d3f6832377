namespace ME;

/// <summary>Weights what a television camera frames: the ball, the penalty spots and the lines of both sides.</summary>
public sealed class TVTargetPicker : Component
{
    public const int BALL = 0, PENALTY_SPOT_NEG = 1, PENALTY_SPOT_POS = 2;
    public const int HOME_DEFENCE = 3, HOME_ATTACK = 4, AWAY_DEFENCE = 5, AWAY_ATTACK = 6;
    public const int DEF_LINE = 0, ATT_LINE = 1;

    public readonly float[] homeLines = new float[2], awayLines = new float[2];
    public readonly Vector3[] linePositions = new Vector3[4];
    public SceneObject[] teamTransforms = [];
    public cTeam? homeTeam, awayTeam;
    public float ballScore;
    public bool matchQuitting;

    private TargetGroup targetGroup = null!;

    public TargetGroup.Target[] targets => targetGroup.Targets;

    public static float CalculateDistanceScore(float dist, float close, float far) =>
        Math.Clamp((dist - close) / (far - close), 0, 1);

    /// <summary>The mean x of a side's central defenders and of its attackers; 0 for a line without a man.</summary>
    public void GetTeamLines(cTeam team, float[] output)
    {
        (float defLine, float attLine, int defenders, int attackers) = (0, 0, 0, 0);
        foreach ((_, cPlayer player) in team.teamPos)
        {
            float x = SeController.instance.PlayerObjectBridge.GetPlayerPosition?.Invoke(player).X ?? player.getPosition(0).vx;
            if (player.CurrentlyIsTacticalPos(FormationData.TacticalPos.DC))
                (defLine, defenders) = (defLine + x, defenders + 1);
            if (player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_FC_AM))
                (attLine, attackers) = (attLine + x, attackers + 1);
        }
        output[DEF_LINE] = defLine / Math.Max(defenders, 1);
        output[ATT_LINE] = attLine / Math.Max(attackers, 1);
    }

    public void SetTeamTransforms(cTeam team, float[] teamLines, int startIndex)
    {
        GetTeamLines(team, teamLines);
        for (int line = DEF_LINE; line <= ATT_LINE; line++)
        {
            linePositions[startIndex + line].X = teamLines[line];
            teamTransforms[startIndex + line].Position = linePositions[startIndex + line];
        }
    }

    public void SetAreaFocus()
    {
        float x = targets[BALL].Object!.Position.X;
        ballScore = CalculateDistanceScore(MathF.Abs(x), 10, 33.5f);
        targets[PENALTY_SPOT_POS].Weight = x > 0 ? 3 * ballScore : 0;
        targets[PENALTY_SPOT_NEG].Weight = x > 0 ? 0 : 3 * ballScore;
        bool homeIsNearer = MathF.Abs(homeLines[DEF_LINE] - x) < MathF.Abs(awayLines[DEF_LINE] - x);
        targets[HOME_DEFENCE].Weight = homeIsNearer ? 1 : 1 - ballScore;
        targets[AWAY_DEFENCE].Weight = homeIsNearer ? 1 - ballScore : 1;
    }

    protected override void OnCreated() => targetGroup = Object.GetOrAdd<TargetGroup>();
}
