/*
 * Plays one seeded match after another through the game loop, steers the home side by keys and
 * stick, and prints how its presses were answered. Run calls Play for each seed; Play loads the
 * match, then lets the state of the game choose between a restart, a plain frame, Attack and
 * Defend. The last two pick a KeyRecord and a method that sets the stick, presses the key, steps
 * until an answer or a time limit, and adds one KeyAnswer. Once a match is loaded its frames go
 * through Step, which times and counts them. The records and frame times gather over all matches
 * until Report.
 */
using System.Diagnostics;
using System.Numerics;
using ME;
using ME.Data;
using Platform;
using static Zavo.AnalogInputActions;

namespace Desktop;

/// <summary>
/// Plays whole matches on their real scene, without drawing, and presses every key where it is within reach: how often and how
/// soon one sees an answer, and how long the frames took that had a press to take in.
/// </summary>
internal sealed class SteeringBench
{
    /// <summary>
    /// MostFrames is 900 s of play at 60 frames a second and ends a match quietly, while passing
    /// MostLoadingFrames throws. With the pause of 10 ms in each loading frame, that is at least
    /// two minutes of waiting.
    /// </summary>
    private const int UsualMatches = 12, MostLoadingFrames = 12000, MostFrames = 60 * 900;
    private const float FrameSeconds = 1f / 60, GivesUpSeconds = 1.5f;
    private const float ShootsFrom = 30, FarMetres = 9, CrowdedMetres = 2, DuelMetres = 4, FarDuelMetres = 12;
    private const float LongBallSeconds = 0.6f, FarthestMetres = 30;

    /// <summary>Whoever goes in from far away needs so long to get there.</summary>
    private const float FarDuelSeconds = 4;
    private const float TapSeconds = 0.08f, LongestTapSeconds = 0.25f;

    /// <summary>A keeper comes out at a walk, so his first step has to count.</summary>
    private const float KeeperSetsOff = 0.15f, KeeperComes = 0.5f;

    /// <summary>
    /// Several records share a button and differ only in the situation, so the record and not the
    /// button tells the cases apart; GoIn compares with farTackle for that reason. A new record
    /// must also be listed in Report, or its row is not printed.
    /// </summary>
    private readonly KeyRecord pass = new("pass", Hands.Pass), through = new("through", Hands.Through),
        shoot = new("shoot", Hands.Shoot), tackle = new("tackle", Hands.Tackle), slide = new("slide", Hands.Slide),
        farTackle = new("tackle, 4 to 12 m", Hands.Tackle), farSlide = new("slide, 4 to 12 m", Hands.Slide),
        looseTackle = new("tackle, no dribbler", Hands.Tackle), looseSlide = new("slide, no dribbler", Hands.Slide),
        airSlide = new("slide, long ball", Hands.Slide), change = new("switch", Hands.Switch),
        keeper = new("keeper", Hands.Keeper), idleKeeper = new("keeper, not needed", Hands.Keeper),
        takeBack = new("stick after far slide", Hands.Slide);

    private readonly List<double> pressFrames = [], otherFrames = [];
    private readonly Queue<(float Time, Vector3 Place)> trail = [];
    private Random chance = new();
    private cPlayer? followed;
    /// <summary>
    /// lastKick is the time of the home side's latest kick. duelFrom is the distance in metres at
    /// which a duel with a dribbler may start; Follow draws it, and GoIn and TakeBack set it to 0
    /// so that the next duel waits for a new draw.
    /// </summary>
    private float lastKick, duelFrom;
    /// <summary>
    /// Set just before a key goes down or up, so that Step files the next frame's time under
    /// pressFrames; Step clears it again.
    /// </summary>
    private bool takesPress;
    private int frames;

    private static SeController Scene => SeController.instance;

    private static cTeam Own => Scene.match.HomeTeam;

    private static bool IsInPlay => Hands.Controls.TakesKeys && Hands.Restart == null && Hands.Moment == ActionState.OpenPlay
        && Hands.Steered != null;

    /// <summary>
    /// Ends the loops of a match when it is finished or has used up its frames. A loop that left it
    /// out could step past the limit.
    /// </summary>
    private bool IsPlaying => Scene.match.finished == 0 && frames < MostFrames;

    public static int Run(Options options)
    {
        Application.DataFolder = options.DataFolder;
        MainThread.Install();
        var bench = new SteeringBench();
        // Without a seed, a count of 1 is taken as no wish at all and gives 12 matches, seeds 1 to
        // 12. Seed 7 with a count of 3 plays seeds 7, 8 and 9.
        int first = options.Seed ?? 1, matches = options is { Seed: null, Count: 1 } ? UsualMatches : options.Count;
        for (int seed = first; seed < first + matches; seed++)
            bench.Play(seed);
        bench.Report(matches);
        return 0;
    }

    private void Play(int seed)
    {
        (chance, frames, lastKick, followed) = (new Random(seed), 0, 0, null);
        Chance.Seed(seed);
        Scenes.Register("Steered", scene => MatchDriving.BuildFriendly(scene, seed));
        Scene? last = Scenes.Active;
        Scenes.Load("Steered");
        // The scene of the match before may still be active for some frames, so the loop waits for
        // another scene and only then trusts that the loaders are complete.
        for (int frame = 0; Scenes.Active == last || SeController.instance is not { MatchLoadersComplete: true }; frame++)
        {
            if (frame == MostLoadingFrames)
                throw new DriverException($"The match of seed {seed} did not load; the log above says why.");
            // Loading waits for other threads, which these frames outrun.
            Thread.Sleep(10);
            GameLoop.Step(FrameSeconds);
        }
        // Loading takes another number of frames each time, and draws in each.
        Chance.Seed(seed);
        // Only kicks by the home side move lastKick; other states leave it as it was. Kick
        // compares it with the moment of release.
        Scene.OnStateShown += state =>
            lastKick = state.IsKickState() && state.teamInPlay == Own.homeAway ? state.time : lastKick;
        MatchDriving.Handover.TakeOver();
        while (IsPlaying)
        {
            if (Scene.skipButtonShown)
                Scene.SkipButtonPressed();
            // A restart comes first because IsInPlay is false while one is pending; after the
            // plain Step branch it would not be reached.
            if (Hands.Controls.TakesKeys && Hands.Restart != null)
                TakeRestart();
            else if (!IsInPlay)
                Step();
            else if (Hands.HasBall)
                Attack(Hands.Steered!);
            else
                Defend(Hands.Steered!);
        }
        // Lets go of the stick, so that the last push does not reach into the next match.
        Hands.Push(v3d.zero);
    }

    private void TakeRestart()
    {
        // The upper bound of Next is exclusive, so the sideways part is -1, 0 or 1.
        Hands.Push(new v3d(Own.goalDirection, chance.Next(-1, 2), 0));
        Wait(0.3f);
        Press(Hands.Restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass, 0.2f);
        Wait(0.7f);
    }

    private void Attack(cPlayer player)
    {
        v3d toGoal = player.GetOppositionGoalPos() - PlaceOf(player);
        Hands.Push(toGoal);
        Wait(0.1f + 0.8f * chance.NextSingle());
        // The wait of 0.1 to 0.9 s runs frames in which the ball can be lost or play can stop, so
        // what held on entry is checked again before a key is pressed.
        if (!IsInPlay || !Hands.HasBall || !Dribbles(player))
            return;
        bool mayShoot = Hands.Controls.OffensiveInputButtons[2].Interactable && v3d.length(toGoal) < ShootsFrom;
        bool isPressed = Own.otherTeam.players.Values.Any(man => v3d.distXY(PlaceOf(man), PlaceOf(player)) < CrowdedMetres);
        // With no shot on and no opponent within 2 m he mostly runs on: one try in twelve goes
        // through to a pass.
        if (!mayShoot && !isPressed && chance.Next(12) > 0)
            return;
        // Whichever of pass and through has fewer presses is next, which keeps their samples about
        // equal.
        Kick(mayShoot ? shoot : pass.Count <= through.Count ? pass : through, player, mayShoot ? toGoal : WayToMate(player));
    }

    private v3d WayToMate(cPlayer player)
    {
        v3d place = PlaceOf(player);
        // Takes the team-mate whose distance is closest to 12 m, nearer or farther: of men at 5,
        // 10 and 20 m, the one at 10. Position 1 is the goalkeeper, who is left out.
        cPlayer mate = Own.players.Values.Where(mate => mate != player && mate.teamPos != 1)
            .MinBy(mate => MathF.Abs(v3d.distXY(PlaceOf(mate), place) - 12))!;
        return PlaceOf(mate) - place;
    }

    /// <summary>A kick grows while its key is held, so it is timed from the moment when the key is let go.</summary>
    private void Kick(KeyRecord key, cPlayer player, v3d way)
    {
        bool isStickHeld = PushOrLetGo(key, way);
        Press(key.Button, float.Lerp(TapSeconds, LongestTapSeconds, chance.NextSingle()));
        float release = Scene.time;
        // Only a kick at or after the release ends the wait as an answer. The other ways out are
        // 1.5 s gone, play stopped or the ball lost, and the reason given below is tested in that
        // spirit: whistle before lost ball, and "nothing" last.
        while (lastKick < release && Scene.time < release + GivesUpSeconds && IsInPlay && Hands.HasBall)
            Step();
        key.Add(isStickHeld, lastKick >= release
            ? new KeyAnswer("kick", lastKick - release, lastKick - release)
            : KeyAnswer.Nothing(!IsInPlay ? "whistle" : !Hands.HasBall ? "ball lost" : "nothing"));
    }

    private void Defend(cPlayer man)
    {
        // Comes before the choice because GoIn hands the trail to DuelSight, which reads his pace
        // from it, and because duelFrom is drawn here.
        Follow(man);
        float away = v3d.distXY(PlaceOf(man), Scene.match.ball.getPositionAbs(Scene.time));
        // The first case that fits wins. The draws are made anew at each call, so a rare chance
        // spreads the presses over the match, and since a draw happens only when the conditions
        // before it hold, reordering them changes the whole course of a seed.
        if (Hands.Controls.DefensiveInputButtons[1].Interactable && chance.Next(20) == 0)
            CallKeeper(IsKeeperNeeded ? keeper : idleKeeper);
        else if (away > FarMetres && chance.Next(10) == 0)
            Change(man);
        else if (ComesDown is { } place && away < FarthestMetres && IsFree(man) && chance.Next(20) == 0)
            GoIn(airSlide, man, _ => place, FarDuelSeconds);
        else if (Scene.GetCurrentPlayerOnBall() is { } holder && holder.team != Own && Dribbles(holder))
        {
            // Steers for where the dribbler will be in 0.4 s, so that the man closes in until he
            // is within duelFrom.
            Hands.Push(holder.GetPositionAbs(Scene.time + 0.4f) - PlaceOf(man));
            float apart = v3d.distXY(PlaceOf(man), PlaceOf(holder));
            if (!IsFree(man) || apart > duelFrom)
                Step();
            else if (apart < DuelMetres)
                GoIn(tackle.Count <= slide.Count ? tackle : slide, man, holder.GetPositionAbs, GivesUpSeconds);
            else if (takeBack.Count < farSlide.Count)
                TakeBack(man, holder);
            else
                GoIn(farTackle.Count <= farSlide.Count ? farTackle : farSlide, man, holder.GetPositionAbs, FarDuelSeconds);
        }
        else if (away < FarDuelMetres && IsFree(man) && chance.Next(60) == 0)
            GoIn(looseTackle.Count <= looseSlide.Count ? looseTackle : looseSlide, man, Scene.match.ball.getPositionAbs,
                GivesUpSeconds);
        else
            Step();
    }

    /// <summary>
    /// Answered as soon as another man is steered. Winning the ball or a whistle before that ends
    /// the wait and counts as nothing.
    /// </summary>
    private void Change(cPlayer man)
    {
        bool isStickHeld = PushOrLetGo(change, Scene.match.ball.getPositionAbs(Scene.time) - PlaceOf(man));
        float start = Scene.time;
        Hands.Tap(Hands.Switch);
        while (Hands.Steered == man && Scene.time < start + GivesUpSeconds && IsInPlay && !Hands.HasBall)
            Step();
        float after = Scene.time - start;
        change.Add(isStickHeld, Hands.Steered != man ? new KeyAnswer("another man", after, after) : KeyAnswer.Nothing());
    }

    /// <summary>A shot is his own affair, and of a ball that his side gets he keeps away.</summary>
    private static bool IsKeeperNeeded => Scene.match.currentState is { nextEngineStateVal: engineStates.PLAYER_IN_CONTROL } state
        && state.teamInPlay != Own.homeAway && state.nextTeamVal != Own.homeAway;

    private void CallKeeper(KeyRecord key)
    {
        cPlayer goalkeeper = Own.teamPos[1];
        // Asked anew each frame, as the ball moves while the keeper comes; height is dropped so
        // that only the way over the ground counts.
        v3d Ball() => v3d.flattenZ(Scene.match.ball.getPositionAbs(Scene.time));
        bool isStickHeld = PushOrLetGo(key, Ball() - PlaceOf(Hands.Steered!));
        (float start, v3d from) = (Scene.time, PlaceOf(goalkeeper));
        // Stays down through the whole measurement and is let go only after the answer is
        // recorded.
        Hands.Hold(Hands.Keeper);
        (float seen, float done) = (KeyAnswer.Never, KeyAnswer.Never);
        while (float.IsInfinity(done) && Scene.time < start + GivesUpSeconds && IsInPlay && !Hands.HasBall)
        {
            Step();
            v3d way = PlaceOf(goalkeeper) - from;
            // Movement counts only when it is long enough and points to the ball as seen from
            // where he started. From 0.15 m it is seen, beyond 0.5 m it is done, so a keeper who
            // only takes a step keeps a seen time without a done time.
            if (v3d.length(way) < KeeperSetsOff || v3d.angleTo(way, Ball() - from) > 0.8f)
                continue;
            seen = MathF.Min(seen, Scene.time - start);
            if (v3d.length(way) > KeeperComes)
                done = Scene.time - start;
        }
        key.Add(isStickHeld, new KeyAnswer(float.IsInfinity(seen) ? "nothing" : "he comes", seen, done));
        Hands.Hold(Hands.Keeper, false);
        Wait(1);
    }

    private void GoIn(KeyRecord key, cPlayer man, Func<float, v3d> target, float givesUpAfter)
    {
        duelFrom = 0;
        bool isStickHeld = PushOrLetGo(key, target(Scene.time) - PlaceOf(man));
        // A key that the interface shows as unavailable is not pressed. The record gets "greyed"
        // as seen after 0 s and never done, so it counts in the seen shares but not in the done
        // shares.
        if (!Hands.Controls.DefensiveInputButtons[(int)(key.Button == Hands.Slide
            ? Zavo.AnalogInputController.DefensiveButtonType.SlideTackle
            : Zavo.AnalogInputController.DefensiveButtonType.PressTackle)].Interactable)
        {
            key.Add(isStickHeld, new KeyAnswer("greyed", 0, KeyAnswer.Never));
            Wait(0.5f);
            return;
        }
        // Must be made before the key goes down: it notes the time, his pace and whether he
        // already ran for the ball, and later signs are judged against these.
        var sight = new DuelSight(man, target, trail);
        // From far away one holds Tackle until he has the ball.
        (float start, float tap) = (Scene.time,
            key == farTackle ? givesUpAfter : float.Lerp(TapSeconds, LongestTapSeconds, chance.NextSingle()));
        (string what, float seen, float done) = ("nothing", KeyAnswer.Never, KeyAnswer.Never);
        takesPress = true;
        Hands.Hold(key.Button);
        // Unlike the other waits this one does not stop when the ball is won, since "has the ball"
        // is itself an answer.
        while (float.IsInfinity(done) && Scene.time < start + givesUpAfter && IsPlaying && !Scene.ShouldControlsBeHidden())
        {
            Step();
            Follow(man);
            float after = Scene.time - start;
            // Lets go once, after the tap time. For farTackle that time equals the limit, so the
            // key stays down until he succeeds or the wait ends.
            if (Input.IsHeld(key.Button) && after >= tap)
            {
                takesPress = true;
                Hands.Hold(key.Button, false);
            }
            string? deed = sight.Deed ?? (Scene.GetCurrentPlayerOnBall() == man ? "has the ball" : null);
            // A standing tackle after the slide key is something seen, but not what the key is
            // for, so it does not set done.
            if (deed != null && (key.Button != Hands.Slide || deed != "tackle"))
                done = after;
            // Only the first sign is kept. When several show in the same frame, a deed goes before
            // setting off, turning round and getting low.
            if (float.IsInfinity(seen) && (deed ?? (sight.SetsOff ? "sets off" : sight.TurnsRound ? "turns round"
                : sight.GetsLow ? "gets low" : null)) is { } sign)
                (what, seen) = (sign, after);
        }
        Hands.Hold(key.Button, false);
        key.Add(isStickHeld, new KeyAnswer(what, seen, done));
        Wait(0.5f);
    }

    /// <summary>Where the opponents' pass or clearance that is in the air will be taken.</summary>
    private static v3d? ComesDown => Scene.match.currentState is { } state && state.IsKickState()
        && state.teamInPlay != Own.homeAway && state.nextStateTime > Scene.time + LongBallSeconds
            ? v3d.flattenZ(Scene.match.ball.getPositionAbs(state.nextStateTime))
            : null;

    /// <summary>He is sent to slide, and wanted elsewhere before he is there.</summary>
    private void TakeBack(cPlayer man, cPlayer holder)
    {
        duelFrom = 0;
        bool isStickHeld = PushOrLetGo(takeBack, PlaceOf(holder) - PlaceOf(man));
        // Orders the slide from afar and gives him 0.2 s to start on it before the stick asks for
        // the opposite.
        Press(Hands.Slide, TapSeconds);
        Wait(0.2f);
        v3d away = PlaceOf(man) - PlaceOf(holder);
        // What has begun, or ends the shown state, can't be taken back.
        string hindrance = !IsAble(0) ? "slides already"
            : !IsAble(Scene.match.nextStateTime - Scene.time) ? "about to slide" : "nothing";
        Hands.Push(away);
        float start = Scene.time, answered = KeyAnswer.Never;
        while (float.IsInfinity(answered) && Scene.time < start + GivesUpSeconds && IsInPlay && !Hands.HasBall)
        {
            Step();
            // Obeying means moving faster than 1 and roughly away from the dribbler; a man who
            // merely stops is not counted.
            v3d pace = man.getVelocity(Scene.time - ME.Match.SimTime);
            if (v3d.length(pace) > 1 && v3d.angleTo(pace, away) < 0.6f)
                answered = Scene.time - start;
        }
        // If he did not obey, a won ball or a whistle explains it before the hindrance, which was
        // noted before the stick was pushed.
        takeBack.Add(isStickHeld, answered < KeyAnswer.Never ? new KeyAnswer("obeys", answered, answered)
            : KeyAnswer.Nothing(Hands.HasBall ? "ball won" : !IsInPlay ? "whistle"
                : hindrance));
        Wait(0.5f);

        bool IsAble(float after) => man.IsAbleToTackle(Scene.time + after - ME.Match.SimTime);
    }

    /// <summary>Each key is pressed as often with the stick held as without.</summary>
    private static bool PushOrLetGo(KeyRecord key, v3d way)
    {
        // Goes by the presses recorded so far: none gives held, one gives free, two gives held. It
        // therefore has to run before the Add of the same press, and each call needs one Add to
        // keep the turns.
        bool isHeld = key.Count % 2 == 0;
        Hands.Push(isHeld ? way : v3d.zero);
        return isHeld;
    }

    /// <summary>He has the ball at his feet, and will have it at his next touch.</summary>
    private static bool Dribbles(cPlayer holder) =>
        Scene.match.currentState is { action: actions.DRIBBLE, nextEngineStateVal: engineStates.PLAYER_IN_CONTROL } state
        && state.teamInPlay == holder.team.homeAway && state.playerOnBall == holder.playerNum
        && Scene.match.WillPlayerOnBallStayOnBall();

    /// <summary>Nothing that the rules hold him by keeps him from a tackle.</summary>
    private static bool IsFree(cPlayer man) =>
        man.IsAbleToTackle(Scene.time - ME.Match.SimTime) && (man.LastTackleTime < 0 || Scene.time > man.LastTackleTime + 4);

    private static v3d PlaceOf(cPlayer player) => player.GetPositionAbs(Scene.time);

    private void Follow(cPlayer man)
    {
        // A trail with places of two men would give a pace that neither of them had.
        if (followed != man)
            trail.Clear();
        // Some go in at once, others wait until they are there.
        if (chance.Next(30) == 0)
            duelFrom = chance.Next(3) == 0
                ? float.Lerp(DuelMetres, FarDuelMetres, chance.NextSingle())
                : float.Lerp(1, DuelMetres, chance.NextSingle());
        followed = man;
        DuelSight.Follow(man, trail);
    }

    private void Press(PadButton button, float seconds)
    {
        // Set again below because the steps in between clear it. The frame that takes in the
        // release is the first one stepped after this method returns.
        takesPress = true;
        Hands.Hold(button);
        Wait(seconds);
        takesPress = true;
        Hands.Hold(button, false);
    }

    private void Wait(float seconds)
    {
        // Counts frames and rounds up: 0.08 s is 4.8 frames and takes 5. It ends early with the
        // match, but not at a whistle, so callers check the state afterwards.
        for (int frame = 0; frame < seconds / FrameSeconds && IsPlaying; frame++)
            Step();
    }

    private void Step()
    {
        long start = Stopwatch.GetTimestamp();
        // Only the game's own step lies between the two readings of the clock, so the bench's work
        // is not in the figures.
        GameLoop.Step(FrameSeconds);
        (takesPress ? pressFrames : otherFrames).Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        takesPress = false;
        frames++;
    }

    private void Report(int matches)
    {
        Console.WriteLine($"{matches} matches; of the presses within reach these shares were answered within so many seconds");
        Console.WriteLine(KeyRecord.Heading);
        foreach (KeyRecord key in (ReadOnlySpan<KeyRecord>)[pass, through, shoot, tackle, slide, farTackle, farSlide, looseTackle,
            looseSlide, airSlide, change, keeper, idleKeeper, takeBack])
            key.Print();
        Console.WriteLine();
        Console.WriteLine($"{"frames without drawing",-24}{"median ms",11}{"95 % ms",9}{"worst ms",10}{"frames",9}");
        foreach ((string name, List<double> times) in (ReadOnlySpan<(string, List<double>)>)
            [("take a press", pressFrames), ("take none", otherFrames)])
        {
            // The figures are picked by index and need ascending order: of 200 times, the median
            // is index 100, the 95 % figure index 190, and the worst the last.
            times.Sort();
            Console.WriteLine($"{name,-24}{times[times.Count / 2],11:0.0}{times[times.Count * 95 / 100],9:0.0}{times[^1],10:0.0}"
                + $"{times.Count,9}");
        }
    }
}
