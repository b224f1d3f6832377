/*
 * Folds each added state into one 64-bit value by the FNV-1a scheme. Value depends on everything
 * added so far and on its order, so two runs compare only if they add the same states in the same
 * sequence.
 */
namespace ME;

/// <summary>A running hash over what is shown of a match. Two runs of one match end with the same value.</summary>
public sealed class StateHash
{
    private const ulong start = 14695981039346656037, prime = 1099511628211;

    public ulong Value { get; private set; } = start;

    public void Add(cState state, cBall ball)
    {
        Add(state.time);
        Add(state.nextStateTime);
        Add(state.clockTime);
        Add(state.engineStateVal);
        Add((int)state.teamInPlay);
        Add(state.playerOnBall);
        Add((int)state.action);
        Add(state.seed);
        Add(state.noiseSeed);
        Add(ball.getPositionAbs(state.time));
        foreach (int goals in state.goalsSoFar)
            Add(goals);
        foreach (cTeamState team in state.teams)
            foreach (cPlayerState player in team.players)
            {
                Add(player.playerNum);
                Add(player.personState.newRun.positionAbs(state.time));
            }
    }

    private void Add(v3d position)
    {
        Add(position.vx);
        Add(position.vy);
        Add(position.vz);
    }

    /// <summary>
    /// Hashes the exact bits, so even the smallest rounding difference, or 0 against -0, changes
    /// the value.
    /// </summary>
    private void Add(float number) => Add(BitConverter.SingleToInt32Bits(number));

    private void Add(int number)
    {
        // Feeds the lowest byte first: 1 goes in as 1, 0, 0, 0. The product is meant to wrap at 64
        // bits.
        for (int i = 0; i < 4; i++)
            Value = (Value ^ (byte)(number >> (i * 8))) * prime;
    }
}
