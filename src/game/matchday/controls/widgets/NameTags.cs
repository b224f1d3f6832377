using Assets.Character;
using VisualEngine;

namespace Zavo;

/// <summary>
/// Names those players whom the user wants named. Of names that would print over each other, it lifts those further back, with
/// their arrows.
/// </summary>
internal sealed class NameTags : Component
{
    /// <summary>Whoever is named stays so for a little longer, or his name would flicker.</summary>
    private const float NearMetres = 6, StillNearMetres = 8;

    /// <summary>In shares of the picture's width and height.</summary>
    private const float TagWidth = 0.08f, TagHeight = 0.06f, Touching = 0.001f;

    private const float SecondsToRise = 0.08f;

    /// <summary>Two who change places all the time keep the order of their names until they are this clearly apart.</summary>
    private const float Undecided = 0.4f * TagHeight;

    private readonly List<(PlayerDetailsCircleController Marker, Vector2 Place)> named = [];
    private readonly Comparison<(PlayerDetailsCircleController Marker, Vector2 Place)> frontFirst;
    private float restHeight = float.NaN;

    public NameTags()
    {
        frontFirst = (one, other) => Front(other).CompareTo(Front(one));

        float Front((PlayerDetailsCircleController Marker, Vector2 Place) name) =>
            name.Place.Y - (name.Marker.overheadCanvas.LocalPosition.Y > restHeight + 0.01f ? Undecided : 0);
    }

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
                    named.Add((marker, PlaceOf(marker)));
                else
                    Lift(marker, 0);
            }
        }
        named.Sort(frontFirst);
        for (int i = 0; i < named.Count; i++)
        {
            (PlayerDetailsCircleController marker, Vector2 place) = named[i];
            float free = FreeHeight(i, place);
            named[i] = (marker, place with { Y = free });
            Lift(marker, (place.Y - free) * camera.SeenHeightAt(marker.Object.Position));
        }

        Vector2 PlaceOf(PlayerDetailsCircleController marker)
        {
            Vector3 seen = camera.ToScreen(marker.Object.Position, aspect);
            return new Vector2(seen.X, seen.Y);
        }
    }

    /// <summary>The two whom the play is about, and whoever else is near the ball.</summary>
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

    /// <summary>Above all names that stand before it and would meet it.</summary>
    private float FreeHeight(int count, Vector2 place)
    {
        for (int i = 0; i < count; i++)
        {
            Vector2 other = named[i].Place;
            if (MathF.Abs(other.X - place.X) < TagWidth && MathF.Abs(other.Y - place.Y) < TagHeight - Touching)
            {
                // It may meet one there that it has passed already.
                place.Y = other.Y - TagHeight;
                i = -1;
            }
        }
        return place.Y;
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
