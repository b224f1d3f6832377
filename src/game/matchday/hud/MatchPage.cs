using System.Numerics;
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace VelderSpace;

/// <summary>Everything around the picture of a watched match: score, feed, time, and a closer look at one player.</summary>
public sealed partial class MatchPage : Widget
{
    /// <summary>How near to a player a click must be, in canvas units.</summary>
    private const float ClickReach = 70;

    private const float NameRoom = 90, NameHeight = 36;

    /// <summary>The final whistle is seen before its result.</summary>
    private const float ResultDelaySeconds = 2;

    private static readonly float[] speeds = [1, 2, 4];

    private readonly WatchedMatch watched;
    private readonly Action<bool> lookFromAbove;
    private readonly Action leave;
    private readonly OfflineMatchLoader? league;
    private readonly NameTag[] names = [.. Enumerable.Range(0, 22).Select(_ => new NameTag())];
    private readonly string keysWithBall = MatchKeys.Help(hasBall: true), keysWithoutBall = MatchKeys.Help(hasBall: false);
    private readonly MatchKeys hands;
    private float? energyLeft;
    private bool isAbove;

    /// <param name="league">Brought the match and takes its result; a friendly has none.</param>
    public MatchPage(WatchedMatch watched, Action<bool> lookFromAbove, Action leave, OfflineMatchLoader? league = null)
    {
        (this.watched, this.lookFromAbove, this.leave, this.league) = (watched, lookFromAbove, leave, league);
        Back = Leave;
        Build();
        watched.Ended = End;
        ApplicationEventHandler.PauseMatch = PauseWhileAway;
        Add(new EveryFrame(this));
        Add(hands = new MatchKeys(watched));
        PlayerObjectBridge figures = SeController.instance.PlayerObjectBridge;
        figures.GetPlayerNameShowing = person => person == watched.Steering.Steered;
        figures.SetEnergyIndicator = (_, left) => energyLeft = left;
    }

    private cMatch Match => watched.Game.Match;

    private void End()
    {
        league?.ZavoMatchEnd(watched.Game.Stats);
        Tween.Delay(this, ResultDelaySeconds, () => AddChild(
            new ResultPage(watched.Report, watched.Fixture.Data, leave, league == null ? null : new MatchRewards(league))));
    }

    /// <summary>A match of the league that is broken off doesn't count, so that is asked first.</summary>
    private void Leave()
    {
        if (league == null || watched.Game.IsOver)
        {
            leave();
            return;
        }
        bool wasPaused = watched.IsPaused;
        watched.IsPaused = true;
        Dialog question = null!;
        question = new Dialog(Translation.GetText("match-leave"))
        {
            Body = [new Text(Translation.GetText("match-leave-words"), Look.Body with { Colour = Look.Quiet }) { MaxLines = 3 }],
            Buttons =
            [
                new Button(Translation.GetText("match-leave-yes"), clicked: leave) { Name = "LeaveMatch" },
                new Button(Translation.GetText("match-leave-no"), ButtonKind.Main, clicked: () => question.Close())
                {
                    Name = "PlayOn"
                },
            ],
            Closed = () => watched.IsPaused = wasPaused,
        };
        AddChild(question);
    }

    private void Show()
    {
        MatchFilm.Frame frame = watched.Frame;
        scoreboard.Show(frame);
        if (league == null)
            ShowReadings(frame);
        time.Max = MathF.Max(1, watched.Film.End);
        time.SetQuietly(frame.Time);
        wipe.Cover(watched.IsSkipping);
        live.Opacity = watched.IsLive ? 0.35f : 1;
        ShowNames(frame);
        ShowGauges(frame);
        if (watched.Steering.IsSteered)
            keys.Value = watched.Steering.HasBall ? keysWithBall : keysWithoutBall;
        ShowGoal();
    }

    /// <summary>What the engine thinks is for those who build it, so a match of the league goes without.</summary>
    private void ShowReadings(MatchFilm.Frame frame)
    {
        state.Value = frame.Plan.Length == 0 ? MatchWords.State(frame.StateCode)
            : $"{MatchWords.State(frame.StateCode)}: {MatchWords.Spoken(frame.Plan).ToLowerInvariant()}";
        feed.Show(frame.Time);
        player.Show();
    }

    /// <summary>The way to the other side's goal, as long as that is not to be seen.</summary>
    private void ShowGoal()
    {
        const float goalLine = 50;
        float side = Match.HomeTeam.goalDirection;
        bool isInSight = !isAbove && OnCanvas(new Vector3(side * goalLine, 1, 0)) is { } at && at.X > 0
            && at.X < InterfaceHost.CanvasSize.X;
        goal.Show(watched.Steering.IsSteered && watched.IsLive && !isInSight ? side : 0);
    }

    /// <summary>From the side only those who matter now have a name, from above everybody has his number.</summary>
    private void ShowNames(MatchFilm.Frame frame)
    {
        int used = 0;
        FixtureInformation.FixtureData fixture = watched.Fixture.Data;
        for (int i = 0; i < frame.People.Length && used < names.Length; i++)
        {
            if (Match.persons[i] is not cPlayer person || !frame.People[i].IsOnPitch)
                continue;
            bool isOnBall = person.team.homeAway == frame.Side && person.playerNum == frame.PlayerOnBall;
            bool isLit = watched.Steering.IsSteered && watched.IsLive ? person == watched.Steering.Steered : isOnBall;
            if (!isAbove && !isLit && !isOnBall && person != player.Player)
                continue;
            if (OnCanvas(frame.People[i].Place + new Vector3(0, isAbove ? 0 : 2.25f, 0)) is not { } at)
                continue;
            if (isAbove)
            {
                names[used++].ShowNumber(person.playerNum,
                    person.team.homeAway == TeamID.HOME ? fixture.home : fixture.away, isLit, at);
                continue;
            }
            if (used > 0 && Vector2.Distance(at, names[used - 1].Offset) < NameRoom)
                at.Y = names[used - 1].Offset.Y - NameHeight;
            names[used++].ShowName(person.playerSetup.surName, isLit, at);
        }
        for (; used < names.Length; used++)
            names[used].SetActive(false);
    }

    /// <summary>Under the steered player's feet, clear of all names: the power of his kick and the breath he has left.</summary>
    private void ShowGauges(MatchFilm.Frame frame)
    {
        const float belowFeet = 48, gaugeHeight = 20;
        cPlayer? steered = watched.Steering.IsSteered && watched.IsLive ? watched.Steering.Steered : null;
        Vector2? feet = steered == null ? null : OnCanvas(frame.People[Match.persons.IndexOf(steered)].Place);
        energyLeft = null;
        if (feet != null)
            SeController.instance.playerInputEnergy.UpdatePlayer(steered!, frame.Time);
        energy.SetActive(energyLeft != null);
        power.SetActive(feet != null && hands.Power > 0 && watched.Steering.HasBall);
        if (feet is not { } at)
            return;
        energy.Show(energyLeft ?? 1, Look.Good, at with { Y = at.Y + belowFeet });
        power.Show(hands.Power, hands.IsShotTooHard ? Look.Bad : Look.Ink,
            at with { Y = at.Y + belowFeet + (energyLeft == null ? 0 : gaugeHeight) });
    }

    private static Vector2? OnCanvas(Vector3 place)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        if (Camera.Main is not { } camera || camera.ToScreen(place, canvas.X / canvas.Y) is not { Z: > 0 } seen)
            return null;
        return new Vector2(seen.X, seen.Y) * canvas;
    }

    /// <summary>While a person plays, a click sends the ball there; else it asks about a player.</summary>
    private void ClickPitch()
    {
        Vector2 pointer = Input.PointerPosition / InterfaceHost.Scale;
        if (!watched.Steering.IsSteered || watched.IsPaused || !watched.IsLive)
        {
            if (league == null)
                ChoosePlayer(pointer);
        }
        else if (OnGrass(pointer) is { } place)
            watched.Steering.Pass(new v3d(place.X, -place.Z, 0));
    }

    private static Vector3? OnGrass(Vector2 pointer)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        if (Camera.Main?.RayThrough(pointer / canvas, canvas.X / canvas.Y) is not var (origin, direction) || direction.Y >= 0)
            return null;
        return origin - direction * (origin.Y / direction.Y);
    }

    private void ChoosePlayer(Vector2 pointer)
    {
        cPlayer? nearest = null;
        float reach = ClickReach;
        for (int i = 0; i < watched.Frame.People.Length; i++)
        {
            if (Match.persons[i] is not cPlayer person || !watched.Frame.People[i].IsOnPitch
                || OnCanvas(watched.Frame.People[i].Place + Vector3.UnitY) is not { } at)
                continue;
            float distance = Vector2.Distance(at, pointer);
            if (distance < reach)
                (nearest, reach) = (person, distance);
        }
        player.Player = nearest;
    }

    private void Pause()
    {
        watched.IsPaused = !watched.IsPaused;
        pause.Icon.Shape = watched.IsPaused ? Icons.Play : Icons.Pause;
    }

    /// <summary>The user goes on himself once he is back.</summary>
    private void PauseWhileAway()
    {
        if (IsAlive && ApplicationEventHandler.Instance.isPaused && !watched.IsPaused && !watched.Game.IsOver)
            Pause();
    }

    private void ChangeSpeed()
    {
        watched.Speed = speeds[(Array.IndexOf(speeds, watched.Speed) + 1) % speeds.Length];
        speed.Text = $"{watched.Speed:0}×";
    }

    /// <summary>From the computer to a person and back.</summary>
    public void ChangePlayer()
    {
        SideSteering steering = watched.Steering;
        if (steering.IsSteered)
            steering.GiveBack();
        else
            steering.TakeOver();
        play.Text = Translation.GetText(steering.IsSteered ? "match-watch" : "match-play");
        help.SetActive(steering.IsSteered);
    }

    private void ChangeView()
    {
        isAbove = !isAbove;
        view.Text = Translation.GetText(isAbove ? "match-from-the-side" : "match-from-above");
        lookFromAbove(isAbove);
    }

    private sealed class EveryFrame(MatchPage page) : Component
    {
        protected override void OnLateUpdate() => page.Show();
    }
}
