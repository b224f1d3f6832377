using Assets.Character;
using VisualEngine;

namespace Zavo;

/// <summary>
/// Names those players whom the user wants named. Of two names that would print over each other in a duel, it lifts the one
/// further back, with its arrow.
/// </summary>
internal sealed class NameTags : Component
{
    /// <summary>Whoever is named stays so for a little longer, or his name would flicker.</summary>
    private const float NearMetres = 6, StillNearMetres = 8;

    /// <summary>In shares of the picture's width and height.</summary>
    private const float TagWidth = 0.08f, TagHeight = 0.06f;

    private const float SecondsToRise = 0.08f;

    /// <summary>Two who change places all the time keep the order of their names until they are this clearly apart.</summary>
    private const float Undecided = 0.4f * TagHeight;

    private readonly List<(PlayerDetailsCircleController Marker, Vector3 Seen)> named = [];
    private float restHeight = float.NaN;

    private static SeController Scene => SeController.instance;

    protected override void OnLateUpdate()
    {
        if (Scene is not { started: true, matchQuitting: false, match: var match } || SwipeLayer.Camera is not { } camera)
            return;
        named.Clear();
        bool areNamed = MatchdayUIBase.matchOverlayObject?.AreCardsShown == true;
        float aspect = (float)InterfaceHost.Width / InterfaceHost.Height;
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (PlayerVisualStore.GetPlayerVisuals(player.Id)?.playerCircle is not { } marker)
                    continue;
                Name(marker, areNamed && IsWanted(player, marker.showName));
                if (marker.nameVisible && marker.nameCanvas.Object.ActiveSelf)
                    named.Add((marker, camera.ToScreen(marker.Object.Position, aspect)));
                else
                    Lift(marker, 0);
            }
        }
        foreach ((PlayerDetailsCircleController marker, Vector3 seen) in named)
            Lift(marker, Overlap(marker, seen) * camera.SeenHeightAt(marker.Object.Position));
    }

    private static bool IsWanted(cPlayer player, bool isNamed)
    {
        if (Scene.ShouldShowAllPlayerNames || player.showNameOverride)
            return true;
        FocusArrowManager? arrows = SwipeKickInputController.Instance.FocusArrowManager;
        FocusArrowTeam? side = player.team.homeAway == Scene.match.managedTeam ? arrows?.PlayerTeam : arrows?.OtherTeam;
        return side?.TargetPlayer == player.playerNum
            || v3d.distXY(player.m_livePosition, Scene.ballPos) < (isNamed ? StillNearMetres : NearMetres);
    }

    private static void Name(PlayerDetailsCircleController marker, bool isNamed)
    {
        if (marker.showName != isNamed)
            marker.showName = isNamed;
        // Only the words go: the bar of a sprinter follows whether he is named.
        marker.nameCanvas.Object.SetActive(isNamed && !Scene.ShouldHidePlayerNames);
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
