using ME;
using ME.Data;

namespace Platform;

/// <summary>Every now and then the away side gives a restart away, each kind in turn, so that one match holds them all.</summary>
public sealed class ClumsyOpponent
{
    private const float SecondsBetween = 14;

    private static readonly FixedRollbackType[] InTurn =
    [
        FixedRollbackType.ThrowIn, FixedRollbackType.Corner, FixedRollbackType.GoalKick, FixedRollbackType.KeeperKick,
        FixedRollbackType.FreeKick, FixedRollbackType.Penalty,
    ];

    private readonly cMatch match = cMatch.instance;
    private readonly List<(float Time, float Clock)> blunders = [];

    public ClumsyOpponent()
    {
        ModularMatchDelegates.OrchestrateDelegate play = cPlayer.Orchestrate!;
        cPlayer.Orchestrate = player => IsDue(player) ? Blunder(player) : play(player);
        SeController.instance.OnRollback += time => blunders.RemoveAll(blunder => blunder.Time >= time);
    }

    /// <summary>Always this kind, and as soon as he has the ball.</summary>
    public FixedRollbackType? Only { get; set; }

    private bool IsDue(cPlayer player) =>
        player.team == match.AwayTeam && player.teamPos != 1 && match.prevTeamInPlay == TeamID.AWAY
            && match.prevAction == actions.DRIBBLE
        && match.clockTime > blunders.LastOrDefault().Clock + (Only == null ? SecondsBetween : 0);

    private cPlayResult Blunder(cPlayer player)
    {
        blunders.Add((match.time, match.clockTime));
        player.endPlan();
        v3d ball = match.ball.getPosition(0);
        float forward = player.team.goalDirection, side = MathF.CopySign(1, ball.vy);
        cPlayer homeKeeper = match.HomeTeam.teamPos[1], awayKeeper = match.AwayTeam.teamPos[1];
        return (Only ?? InTurn[blunders.Count % InTurn.Length]) switch
        {
            FixedRollbackType.ThrowIn => Kick(player, new v3d(ball.vx / 2, 40 * side, 0), homeKeeper),
            FixedRollbackType.Corner => Kick(player, new v3d(-45 * forward, 20 * side, 0), homeKeeper),
            FixedRollbackType.GoalKick => Kick(player, new v3d(45 * forward, 20 * side, 0), awayKeeper),
            FixedRollbackType.KeeperKick => Kick(player, v3d.Lerp(homeKeeper.getPosition(0), ball, 0.2f), homeKeeper),
            FixedRollbackType.FreeKick => Handle(engineStates.FREE_KICK_PREPARE),
            _ => Handle(engineStates.PENALTY_PREPARE),
        };
    }

    private cPlayResult Kick(cPlayer player, v3d target, cPlayer onlyChaser)
    {
        cPlayResult result = player.longKick(new cPlayer.LongKickConfig
        {
            vTarget = target,
            ignorePlayers = [.. match.persons.OfType<cPlayer>().Where(other => other != onlyChaser)],
        }, true);
        ModularMatchSections.MoveUsersDefender(match, player, cAction.Type.LONG_BALL, result);
        return result;
    }

    private cPlayResult Handle(int restart) => new()
    {
        t = 1,
        engineStateVal = restart,
        engineStateInfo = new SerializableDictionaries.ESI
        {
            { "type", "handball" }, { "foulPos", match.clampToPitch(v3d.flattenZ(match.ball.getPosition(0)), 2) }
        },
        teamInPlay = TeamID.HOME,
        playerOnBall = match.HomeTeam.getKeeperNum(),
        action = actions.FOUL,
    };
}
