namespace ME;

/// <summary>Who is where. The quick forms walk a flat array and reuse the positions that players keep for a state.</summary>
public partial class cTeam
{
    private const float FarAwaySquared = 100000;

    public List<int> getPlayersOnPitch(List<int>? ignore = null)
    {
        var numbers = new List<int>(numStarting);
        foreach ((int number, cPlayer player) in players)
            if (number >= 1 && player.onPitch && !Contains(ignore, number))
                numbers.Add(number);
        return numbers;
    }

    public cPlayer? GetPlayerWithNumber(int playerNum)
    {
        if (playerNum < 0)
            return null;
        foreach ((_, cPlayer player) in players)
            if (player.playerNum == playerNum)
                return player;
        return null;
    }

    public List<int> getPlayersInCircle(v3d vPos, float radius, List<int>? ignore, float interval)
    {
        var inside = new List<int>();
        foreach ((_, cPlayer player) in teamPos)
            if (!Contains(ignore, player.playerNum) && v3d.distXY(player.getPosition(interval), vPos) < radius)
                inside.Add(player.playerNum);
        return inside;
    }

    public List<cPlayer> GetPlayersInCircle(v3d point, float radius, float interval)
    {
        var inside = new List<cPlayer>();
        foreach ((_, cPlayer player) in teamPos)
            if (v3d.distSquared(player.getPosition(interval), point) < radius * radius)
                inside.Add(player);
        return inside;
    }

    public int CountPlayersInCircle(v3d point, float radius, float interval)
    {
        int total = 0;
        foreach ((_, cPlayer player) in teamPos)
            if (v3d.distSquared(player.getPosition(interval), point) < radius * radius)
                total++;
        return total;
    }

    public List<cPlayer> GetPlayersInCircleQuick(v3d point, float radius, int posToIgnore, bool startOfState)
    {
        var inside = new List<cPlayer>();
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer? player = quickTeamPos[i];
            if (player != null && player.teamPos != posToIgnore
                && v3d.distSquared(KeptPosition(player, startOfState), point) < radius * radius)
                inside.Add(player);
        }

        return inside;
    }

    /// <summary>The distance to the nearest player, shortened by every further one inside the radius.</summary>
    public float GetScaledClosePlayerDistanceQuick(v3d point, float maxRadius, float playerInfluence,
        int posToIgnore, bool startOfState)
    {
        Span<float> distances = stackalloc float[quickTeamPos.Length];
        int inside = 0;
        float nearest = maxRadius;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer? player = quickTeamPos[i];
            if (player == null || player.teamPos == posToIgnore)
                continue;
            float distance = v3d.dist(KeptPosition(player, startOfState), point);
            if (distance >= maxRadius)
                continue;
            distances[inside++] = distance;
            nearest = MathF.Min(nearest, distance);
        }

        if (inside <= 1)
            return nearest;

        float room = 1;
        foreach (float distance in distances[..inside])
            room = (1 - playerInfluence) * room + distance / maxRadius * playerInfluence;
        return room * nearest;
    }

    /// <summary>Distances are squared; only positions that are kept already count.</summary>
    public cNearest GetNearestPlayerQuick(v3d point, int posToIgnore, bool startOfState)
    {
        var nearest = new cNearest(null, FarAwaySquared);
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.teamPos == posToIgnore || !player.onPitch)
                continue;
            float squared = v3d.distSquared(startOfState ? player.startPosition : player.stateEndPosition, point);
            if (squared >= nearest.dist)
                continue;
            nearest.player = player;
            nearest.dist = squared;
        }

        return nearest;
    }

    internal v3d KeptPosition(cPlayer player, bool startOfState)
    {
        if (startOfState)
        {
            if (player.startPosition.vx == v3d.NULL)
                player.startPosition = player.getPosition(0);
            return player.startPosition;
        }

        if (player.stateEndPosition.vx == v3d.NULL)
            player.stateEndPosition = player.getPosition(match.nextStateTime - match.time);
        return player.stateEndPosition;
    }

    private static bool Contains(List<int>? numbers, int number) => numbers != null && numbers.Contains(number);
}
