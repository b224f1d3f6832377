namespace ME;

/// <summary>How players off the ball move to their places in their side's shape.</summary>
public static partial class cFormation
{
    public const float AVERAGE_FORMATION_TIME = 4.0f;

    /// <summary>Where a player belongs now, on the pitch. The ball, in his side's own frame, matters to the keeper only.</summary>
    public static v3d CalculateFormationPosition(cPlayer player, v3d ballPos) => throw new NotImplementedException();

    public static void CalculateKeeperFormationPosition(cPlayer player, v3d ballPos) => throw new NotImplementedException();

    /// <summary>Plans the run to the player's place and answers its seconds; 0 when he does not run. Negative times mean the match's own.</summary>
    public static float MakeFormationRun(cPlayer player, v3d ballPos, cFormationOptions options, float currentTime = -1, float nextStateTime = -1) =>
        throw new NotImplementedException();

    /// <summary>Works out the shapes of both sides. The order of the calls is binding.</summary>
    public static void CalculateFormations(cTeam attackers, cTeam defenders, v3d ballPos) => throw new NotImplementedException();
}
