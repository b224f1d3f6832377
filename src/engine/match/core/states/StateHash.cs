namespace ME;

/// <summary>A running hash over what is shown of a match. Two runs of one match end with the same value.</summary>
public sealed class StateHash
{
    private const ulong start = 14695981039346656037, prime = 1099511628211;

    public ulong Value { get; private set; } = start;

    public void Add(cState state, cBall ball)
    {
        add(state.time);
        add(state.nextStateTime);
        add(state.clockTime);
        add(state.engineStateVal);
        add((int)state.teamInPlay);
        add(state.playerOnBall);
        add((int)state.action);
        add(state.seed);
        add(state.noiseSeed);
        add(ball.getPositionAbs(state.time));
        foreach (int goals in state.goalsSoFar)
            add(goals);
        foreach (cTeamState team in state.teams)
            foreach (cPlayerState player in team.players)
            {
                add(player.playerNum);
                add(player.personState.newRun.positionAbs(state.time));
            }
    }

    private void add(v3d position)
    {
        add(position.vx);
        add(position.vy);
        add(position.vz);
    }

    private void add(float number) => add(BitConverter.SingleToInt32Bits(number));

    private void add(int number)
    {
        for (int i = 0; i < 4; i++)
            Value = (Value ^ (byte)(number >> (i * 8))) * prime;
    }
}
