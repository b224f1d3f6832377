using Assets.Character;
using VisualEngine;

namespace Zavo;

/// <summary>Of two names that would print over each other in a duel, lifts the one further back, with its arrow.</summary>
internal sealed class NameTags : Component
{
    /// <summary>In shares of the picture's width and height.</summary>
    private const float TagWidth = 0.08f, TagHeight = 0.06f;

    private const float SecondsToRise = 0.08f;

    /// <summary>Two who change places all the time keep the order of their names until they are this clearly apart.</summary>
    private const float Undecided = 0.4f * TagHeight;

    private readonly List<(PlayerDetailsCircleController Marker, Vector3 Seen)> named = [];
    private float restHeight = float.NaN;

    protected override void OnLateUpdate()
    {
        if (SeController.instance is not { started: true, matchQuitting: false, match: var match }
            || SwipeLayer.Camera is not { } camera)
            return;
        named.Clear();
        float aspect = (float)InterfaceHost.Width / InterfaceHost.Height;
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (PlayerVisualStore.GetPlayerVisuals(player.Id)?.playerCircle is not { } marker)
                    continue;
                if (marker.nameVisible)
                    named.Add((marker, camera.ToScreen(marker.Object.Position, aspect)));
                else
                    Lift(marker, 0);
            }
        }
        foreach ((PlayerDetailsCircleController marker, Vector3 seen) in named)
            Lift(marker, Overlap(marker, seen) * camera.SeenHeightAt(marker.Object.Position));
    }

    private float Overlap(PlayerDetailsCircleController marker, Vector3 seen)
    {
        float most = 0;
        foreach ((PlayerDetailsCircleController otherMarker, Vector3 other) in named)
        {
            float lead = marker.overheadCanvas.LocalPosition.Y.CompareTo(otherMarker.overheadCanvas.LocalPosition.Y) * Undecided;
            if (marker != otherMarker && other.Y + lead > seen.Y && MathF.Abs(other.X - seen.X) < TagWidth)
                most = MathF.Max(most, TagHeight - (other.Y - seen.Y));
        }
        return most;
    }

    private void Lift(PlayerDetailsCircleController marker, float metres)
    {
        Vector3 place = marker.overheadCanvas.LocalPosition;
        if (float.IsNaN(restHeight))
            restHeight = place.Y;
        if (MathF.Abs(restHeight + metres - place.Y) < 0.005f)
            return;
        place.Y = float.Lerp(place.Y, restHeight + metres, MathF.Min(Clock.RealDelta / SecondsToRise, 1));
        marker.overheadCanvas.LocalPosition = place;
        foreach (SceneObject child in marker.Object.Children)
        {
            if (child.Name == "Focus")
                child.LocalPosition = place;
        }
    }
}
