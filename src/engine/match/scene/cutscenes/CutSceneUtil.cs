namespace ME;

/// <summary>Places, line-up order and tracks, for whoever stages a cutscene.</summary>
public static class CutSceneUtil
{
    public const float REAL_PITCH_W_SCALE = 1, REAL_PITCH_L_SCALE = 1, REAL_PITCH_H_SCALE = 1;
    public const float REAL_PITCH_W_OFFSET = 0, REAL_PITCH_L_OFFSET = 0, REAL_PITCH_H_OFFSET = -0.05f;

    /// <summary>The nearest point on the edge of a rectangle on the ground, given by its half sizes.</summary>
    public static Vector3 GetClosestPosToPointOnRect(Vector3 point, Vector3 bounds)
    {
        (float x, float z) = (Math.Clamp(point.X, -bounds.X, bounds.X), Math.Clamp(point.Z, -bounds.Z, bounds.Z));
        return bounds.X - MathF.Abs(x) <= bounds.Z - MathF.Abs(z)
            ? new Vector3(x < 0 ? -bounds.X : bounds.X, 0, z)
            : new Vector3(x, 0, z < 0 ? -bounds.Z : bounds.Z);
    }

    public static Vector3 PitchToScreen(v3d v, Vector3 local_pos, Vector3 local_scale, bool useHeight = false) => new(
        (v.vx * REAL_PITCH_L_SCALE + REAL_PITCH_L_OFFSET - local_pos.X) * local_scale.Z,
        useHeight ? (v.vz * REAL_PITCH_H_SCALE + REAL_PITCH_H_OFFSET - local_pos.Y) * local_scale.Y : 0,
        (-v.vy * REAL_PITCH_W_SCALE + REAL_PITCH_W_OFFSET - local_pos.Z) * local_scale.X);

    /// <summary>Here y runs along the pitch and x across it.</summary>
    public static Vector3 PitchToScreen(Vector3 v, Vector3 local_pos, Vector3 local_scale,
        bool useHeight = false, bool makeNew = true) =>
        PitchToScreen(new v3d(v.Y, v.X, v.Z), local_pos, local_scale, useHeight);

    /// <summary>The captain first, then all others in their order.</summary>
    public static List<int> GetLineupIndices(FixtureInformation.TeamData info)
    {
        SeController scene = SeController.instance;
        cTeam team = scene.match.teams[info == scene.fixtureInfo!.Data.home ? TeamID.HOME : TeamID.AWAY];
        int? captainID = team.GetCaptain()?.attributes.id;
        int captain = 0, position = 0;
        foreach ((_, cPlayer player) in team.players)
        {
            if (player.attributes.id == captainID)
            {
                captain = position;
                break;
            }
            position++;
        }
        return [captain, .. Enumerable.Range(0, info.players.Length).Where(index => index != captain)];
    }

    public static void MuteDirectorTrack(SequenceDirector? director, string which, bool muted) =>
        Change(director, director?.Sequence?.OutputTracks.Where(track => track.Name == which), track => track.Muted = muted);

    public static void MuteDirectorRootTrack(SequenceDirector? director, string which, bool muted) =>
        Change(director, director?.Sequence?.RootTracks.Where(track => track.Name == which), track => track.Muted = muted);

    public static void MuteDirectorTracksThatStartsWith(SequenceDirector? director, string which, bool muted) => Change(
        director,
        director?.Sequence?.OutputTracks.Where(track => track.Name.StartsWith(which, StringComparison.Ordinal)),
        track => track.Muted = muted);

    public static void AssignDirectorTrack(SequenceDirector? director, string which, object objectToAssign) => Change(
        director, director?.Sequence?.OutputTracks.Where(track => track.Name == which),
        track => director!.Bind(track, objectToAssign));

    private static void Change(SequenceDirector? director, IEnumerable<SequenceTrack>? tracks, Action<SequenceTrack> change)
    {
        if (director == null || tracks == null)
            return;
        foreach (SequenceTrack track in tracks)
            change(track);
        director.Rebuild();
    }
}
