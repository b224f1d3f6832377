using System.Numerics;
using ME;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>
/// Somebody at the keys of a match of whom nobody knows what he will do next. His habit is asked in every frame from the
/// loading to the final whistle.
/// </summary>
public sealed class WildPlayer
{
    /// <summary>A run of matches has them all in turn.</summary>
    private static readonly (string Words, Action<WildPlayer> Habit)[] kinds =
    [
        ("keys as they come", static player => player.PressAnything()),
        ("at his own goal", static player => player.Play(Way.Back)),
        ("never a key", static _ => { }),
        ("never at a restart", static player => player.Play(Way.Ahead, takesRestarts: false)),
        ("a slide at everybody", static player => player.Slide()),
        ("interrupts at any moment", static player => player.Interrupt()),
        ("clicks whatever there is", static player => player.Click()),
        (TacticsWords, static player => player.Click()),
        (SlowWords, static player => player.Play(Way.Ahead)),
    ];

    private const string TacticsWords = "clicks with tactics on", SlowWords = "on a slow machine";
    private const float UsualFrame = 1 / 30f, Hang = 3;

    private static readonly Key[] playKeys =
    [
        Key.W, Key.A, Key.S, Key.D, Key.LeftShift, Key.J, Key.U, Key.K, Key.L, Key.I, Key.E, Key.Q, Key.Z, Key.X, Key.G,
        Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4,
    ];

    /// <summary>All but the one that pauses, from where the others lead out of the match.</summary>
    private static readonly PadButton[] padButtons =
        [.. Enum.GetValues<PadButton>().Except([PadButton.None, PadButton.Start])];

    private static readonly string[] waysBack = ["Resume", "PlayMatchBtn", "CloseBtn", "CloseStats"];

    private static readonly Key[] otherKeys = [Key.Space, Key.Enter, Key.C, Key.P];

    private readonly Action<WildPlayer> habit;
    private readonly int seed;
    private readonly bool hasSlowMachine, isPatient, usesPad;
    private Random chance = null!;
    private double nextDeed, backAt;
    private Key? held;

    public WildPlayer(int seed)
    {
        (Name, habit) = kinds[seed % kinds.Length];
        (this.seed, hasSlowMachine, HasTactics) = (seed, Name == SlowWords, Name == TacticsWords);
        // Half of them watch every celebration and replay to its end.
        isPatient = new Random(seed).Next(2) == 0;
        usesPad = seed / kinds.Length % 2 == 1;
        Begin();
    }

    private enum Way { Back = -1, Ahead = 1 }

    public string Name { get; }

    private static SeController? Scene => SeController.instance;

    private static cTeam Own => Scene!.match.UserTeam;

    public bool HasTactics { get; }

    /// <summary>Once the match is loaded, for nobody knows how many frames that takes.</summary>
    public void Begin() => (chance, nextDeed, backAt) = (new Random(seed), 0, 0);

    /// <summary>How long the next frame lasts on his machine.</summary>
    public float NextFrame() => !hasSlowMachine ? UsualFrame
        : chance.Next(400) == 0 ? Hang
        : float.Lerp(0.005f, 0.4f, MathF.Pow(chance.NextSingle(), 3));

    public void Act()
    {
        if (Clock.RealTime < nextDeed)
            return;
        nextDeed = Clock.RealTime + chance.NextDouble() * 0.4;
        habit(this);
    }

    /// <summary>His hands leave the keys.</summary>
    public void LetGo()
    {
        foreach (Key key in playKeys)
            Hands.Hold(key, false);
        foreach (PadButton button in padButtons)
            Hands.Hold(button, false);
        Hands.Push(v3d.zero);
        ApplicationEventHandler.Instance.ChangePauseStatus(false);
    }

    private static void Tap(Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
    }

    private void PressAnything()
    {
        if (usesPad)
        {
            Hands.Push(new v3d(chance.Next(-1, 2), chance.Next(-1, 2), 0));
            Hands.Hold(chance.GetItems(padButtons, 1)[0], chance.Next(2) == 0);
        }
        else if (chance.Next(12) == 0)
            Tap(chance.GetItems(otherKeys, 1)[0]);
        else
            Hands.Hold(chance.GetItems(playKeys, 1)[0], chance.Next(2) == 0);
    }

    private void Play(Way way, bool takesRestarts = true)
    {
        if (Scene is not { completedFirstUpdate: true } scene)
            return;
        LetGoOfKick();
        if (scene.skipButtonShown && !isPatient && chance.Next(3) == 0)
            Tap(Key.Space);
        if (Hands.Controls is not { TakesKeys: true } || Hands.Steered is not { } player)
        {
            // His thumb does not rest when his controls do.
            Hands.Push(new v3d(0, 1, 0));
            Hands.Push(v3d.zero);
            return;
        }
        Hands.Hold(Key.L, !Hands.HasBall);
        if (!Hands.HasBall)
        {
            Hands.Push(v3d.zero);
            return;
        }
        if (Hands.Restart != null && !takesRestarts)
            return;
        v3d place = player.GetPositionAbs(scene.time), goal = new(45 * (int)way * Own.goalDirection, 0, 0);
        Hands.Push(goal - place);
        float metres = v3d.distXY(place, goal);
        // Whatever the stick says, a shot flies at the opponents' goal.
        if (way == Way.Back)
            Kick(chance.Next(2) == 0 ? Key.U : Key.J);
        else if (Hands.Restart == FixedRollbackType.Penalty || metres < chance.Next(15, 30))
            Kick(Key.K);
        else if (Hands.Restart != null || chance.Next(6) == 0)
            Kick(chance.Next(3) == 0 ? Key.U : Key.J);
    }

    private void Slide()
    {
        Play(Way.Ahead);
        if (Scene is { completedFirstUpdate: true } && !Hands.HasBall)
        {
            Hands.Hold(Key.L, false);
            Tap(chance.Next(4) == 0 ? Key.I : Key.K);
        }
    }

    /// <summary>The buttons on the screen and the pitch, and he drags as often as he clicks.</summary>
    private void Click()
    {
        if (Scene is { completedFirstUpdate: true, manualPaused: true })
        {
            Tap(Key.Escape);
            return;
        }
        List<Control> buttons = [.. Driver.Shown("LeaveMatch").OfType<Control>().Where(static control => control.CanInteract)];
        // Else he would be lost for long on a page with thirty buttons, of which one leads back.
        bool goesBack = Scene is { matchPaused: true } && chance.Next(5) == 0;
        if (goesBack)
            buttons.RemoveAll(static button => !waysBack.Contains(button.Name));
        Vector2 from = buttons.Count > 0 && chance.Next(3) > 0
            ? InterfaceHost.ToPixels(buttons[chance.Next(buttons.Count)].AreaOnCanvas.Centre)
            : Anywhere();
        Input.Feed(new InputEvent(InputKind.PointerMove, from));
        Input.Feed(new InputEvent(InputKind.PointerDown, from));
        Vector2 to = chance.Next(2) == 0 || goesBack ? from : Anywhere();
        Input.Feed(new InputEvent(InputKind.PointerMove, to));
        Input.Feed(new InputEvent(InputKind.PointerUp, to));

        Vector2 Anywhere() => new(chance.Next(InterfaceHost.Width), chance.Next(InterfaceHost.Height));
    }

    /// <summary>In between he plays, and he comes back from wherever he has gone.</summary>
    private void Interrupt()
    {
        if (Clock.RealTime < backAt)
            return;
        if (ApplicationEventHandler.Instance.isPaused)
            ApplicationEventHandler.Instance.ChangePauseStatus(false);
        else if (Scene is { completedFirstUpdate: true, manualPaused: true })
            Tap(chance.Next(2) == 0 ? Key.Escape : Key.Enter);
        else if (Scene is { matchPaused: true })
            Tap(Key.P);
        else if (chance.Next(4) > 0)
            Play(Way.Ahead);
        else
        {
            Key[] keys = [Key.Space, Key.P, Key.C, Key.Escape, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4];
            int deed = chance.Next(keys.Length + 1);
            if (deed < keys.Length)
                Tap(keys[deed]);
            else
                ApplicationEventHandler.Instance.ChangePauseStatus(true);
            backAt = Clock.RealTime + 4 * Math.Pow(chance.NextDouble(), 3);
        }
    }

    private void Kick(Key key)
    {
        Hands.Hold(key);
        held = key;
    }

    private void LetGoOfKick()
    {
        if (held is { } key)
            Hands.Hold(key, false);
        held = null;
    }
}
