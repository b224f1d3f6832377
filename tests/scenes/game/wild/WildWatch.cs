using System.Numerics;
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Looks at every frame of a match for what no viewer may see.</summary>
internal sealed class WildWatch
{
    private const float LongestStand = 100, LongestWithoutControls = 5, LongestLeftover = 3;

    /// <summary>The fronts of the stands, with an arm's length for who leans on them.</summary>
    private const float FarthestX = 52.5f, FarthestZ = 39, TunnelZ = 51;

    private readonly HashSet<string> known = [];
    private float latest = float.MinValue;
    private double movedAt = Clock.RealTime, steeredAt = Clock.RealTime, tidyAt = Clock.RealTime;

    public List<string> Faults { get; } = [];

    /// <summary>Whether it makes sense to wait for the result.</summary>
    public bool IsStuck { get; private set; }

    private static SeController Scene => SeController.instance;

    private static bool IsPlayOn => Scene is { matchPaused: false, matchPausing: false, manualPaused: false }
        && Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL && !Scene.ShouldControlsBeHidden();

    public void Look()
    {
        if (Scene.time > latest)
            (latest, movedAt) = (Scene.time, Clock.RealTime);
        IsStuck = Clock.RealTime - movedAt > LongestStand;
        if (IsStuck)
            Note("stand", $"{MatchDriving.Stand()}, cutscene {CutScenesController.instance?.Current}");
        LookForControls();
        LookForLeftovers();
        if (Scene is { matchPaused: false, matchPausing: false } && InterfaceHost.ShowsFocus
            && InterfaceHost.Focused is { Parent.Name: "MatchControls" } button)
            Note("focus", $"presses that are meant for the match come to {button.Name}");
        if (CutScenesController.instance is { IsCutscenePlaying: false, PlayersVisible: true })
            LookForStrays();
    }

    /// <summary>Each kind of fault once.</summary>
    public void Note(string kind, string words)
    {
        if (known.Add(kind))
            Faults.Add($"{words} (at {Scene?.time:F1} s)");
    }

    private void LookForControls()
    {
        if (!IsPlayOn || Hands.Controls.TakesKeys)
            steeredAt = Clock.RealTime;
        if (Clock.RealTime - steeredAt > LongestWithoutControls)
            Note("controls", "the controls stay away");
    }

    private void LookForLeftovers()
    {
        bool isTidy = !IsPlayOn || CutScenesController.instance is { PlayersVisible: true } scenes
            && !scenes.CutSceneObjects.Any(static stage => stage is { IsAlive: true, IsActive: true });
        if (isTidy)
            tidyAt = Clock.RealTime;
        if (Clock.RealTime - tidyAt > LongestLeftover)
            Note("leftover", "a staged scene is left standing in play");
    }

    private void LookForStrays()
    {
        foreach (cTeam team in Scene.match.teams)
        {
            foreach (cPlayer player in team.players.Values)
            {
                Vector3 place = PlayerVisualStore.GetPlayersTransform(player.Pointer).Position;
                if (!IsInside(place))
                    Note("stray", $"{team.homeAway} {player.playerNum} is at {place}, in state {Scene.match.engineStateVal}");
            }
        }
        Vector3 ball = Scene.ballVisual.Position;
        bool isSeen = Scene.ballVisual.Get<MeshModel>() is { IsActiveAndEnabled: true };
        if (isSeen && !IsInside(ball) && ball.Y < 1 || ball.Y is < 0 or > 40)
            Note("ball", $"the ball is at {ball}, in state {Scene.match.engineStateVal}");
    }

    /// <summary>Who is replaced leaves by the tunnel.</summary>
    private static bool IsInside(Vector3 place) => MathF.Abs(place.X) < FarthestX
        && MathF.Abs(place.Z) < (Scene.match.isSubState(Scene.match.engineStateVal) ? TunnelZ : FarthestZ);
}
