/*
 * Plays special abilities in a seeded friendly and checks their effect, result and cost. The first
 * step records match events and wraps the engine's planning delegate, and the later steps rely on
 * both. Use registers two steps for an ability: one waits for its moment through Await and presses
 * its button through Try, the other winds the picture back through Replay. They share the player
 * who used it, whom Replay reads, so a replay step must follow the step that played the ability.
 * SuperKeeper has no button, so Save brings it about through the keeper's delegate.
 */
using ME;
using ME.Data;
using Platform;
using Zavo;
using Ability = ME.Qev_SpecialAbilitiesData.SpecialAbilityType;

namespace Desktop;

/// <summary>
/// Each ability once. The computer plays until its moment comes; then the side is taken over and given that ability.
/// ABILITIES=PowerShot+FarThrow shows only those.
/// </summary>
public sealed class AbilitiesScene : TestScene
{
    /// <summary>
    /// Charges is what Give hands out and also the mark that spending is measured by: a count below
    /// 3 means played, and exactly 2 is expected afterwards.
    /// </summary>
    private const int Charges = 3, Attempts = 24;

    /// <summary>
    /// Events since the last press. Try empties the list before it presses, so that the checks
    /// don't meet deeds of a former attempt.
    /// </summary>
    private readonly List<MEEvent> deeds = [];
    /// <summary>
    /// Set by Try, PressTooLate and Save at the moment of use; Deed, Shows, Flight and Replay judge
    /// by him.
    /// </summary>
    private cPlayer user = null!;
    /// <summary>
    /// The first is latched while Try waits for the charge to go; the second is true only while
    /// Await looks for a moment for an aerial or acrobatic shot.
    /// </summary>
    private bool hasBurnt, isCrossing;

    public AbilitiesScene()
    {
        Step("reach the kick-off", driver =>
        {
            driver.ReachKickOff();
            // Whoever skips the replay of a goal drops the effects that it would have shown.
            Scene.quickMatchReplaysEnabled = false;
            MEEventManager.OnMEEventGenerated += deeds.Add;
            // A rollback takes back what the engine had planned, so events from that time on must
            // go too: with deeds at 10, 12 and 14, a rollback to 12 leaves the one at 10.
            Scene.OnRollback += time => deeds.RemoveAll(deed => deed.StartTime >= time);
            // The former delegate is kept because the wrapper falls back on it whenever no cross
            // is wanted or CrossOf returns null.
            ModularMatchDelegates.OrchestrateDelegate play = cPlayer.Orchestrate!;
            cPlayer.Orchestrate = player => isCrossing && CrossOf(player) is { } cross ? cross : play(player);
        });
        Use(Ability.HollywoodBall, static () => Dribbles(-40, -8), "it flies far", () => Flight(2).Length > 18,
            asleep: static () => Dribbles(5, 30));
        // Without a recorded kick Flight gives zero for both, and the lower bound on the length
        // makes that fail; a height limit alone would pass.
        Use(Ability.DrilledPass, static () => Dribbles(-30, 20), "it is fast and low",
            () => Flight(0.3f) is { Length: > 5, Height: < 0.6f });
        // Events can start ahead of the scene's time, so tackles up to 3 seconds on are looked at.
        // No tackle at all passes as well.
        Use(Ability.DribbleBoost, static () => Dribbles(-30, 10), "no tackle ahead wins",
            () => !deeds.OfType<TackleMEEvent>().Any(tackle => !tackle.TackleLoss && tackle.TackledSubject == user.Pointer
                && tackle.StartTime < Scene.time + 3));
        Use(Ability.SuperSprint, static () => Dribbles(-30, 0), "he sprints", () => user.SuperSprintEndTime > Scene.time + 2);
        // Both make it likely that he wins the ball, and no more.
        Use(Ability.SuperTackle, Defends, "he tackles", () => Deed<TackleMEEvent>() is { ForceSlide: false });
        // Shares its moment with SuperTackle; ForceSlide alone tells the two results apart, and a
        // missing deed fails both patterns.
        Use(Ability.CrunchingTackle, Defends, "he slides", () => Deed<TackleMEEvent>() is { ForceSlide: true });
        Use(Ability.CurledShot, static () => Dribbles(14, 36), "it is a shot", () => Deed<ShotMEEvent>() != null);
        // The absolute value admits either wing.
        Use(Ability.WhippedCross, static () => Dribbles(14, 42) && MathF.Abs(Ball.vy) > 14,
            "it is in the air", () => Flight(0.3f).Height > 0.8f);
        Use(Ability.FarThrow, static () => Match is { teamVal: TeamID.HOME, engineStateVal: engineStates.KEEPER_KICK_PREPARE },
            "his gloves glow", () => Scene.PlayerObjectBridge.GetPlayerGlovesReference!(user)!.GetGlovesMaterial().Has("_Color"));
        Use(Ability.AcrobatPass, static () => ComesHigh(2.2f, -45), "he kicks it overhead",
            () => Shows(MESpecialAbilityAnimationOverride.AcrobatPass));
        Use(Ability.AerialShot, static () => ComesHigh(1.2f, 20), "he heads it",
            () => Shows(MESpecialAbilityAnimationOverride.AerialShot));
        // The clip expected is the same as for AcrobatPass. What differs is the place: the
        // receiver must stand beyond 20 instead of -45.
        Use(Ability.AcrobatShot, static () => ComesHigh(2.2f, 20), "he kicks it overhead",
            () => Shows(MESpecialAbilityAnimationOverride.AcrobatPass));
        // 3.2 within a tenth of a second means a speed above 32 a second.
        Use(Ability.PowerShot, static () => Dribbles(20, 36), "it is harder than any plain shot",
            () => Flight(0.1f).Length > 3.2f, asleep: static () => Dribbles(-20, 4));
        if (IsWanted(Ability.DrilledPass))
            Step("a pass that comes too late", PressTooLate);
        // Returns from the constructor, so a step added below this would be lost whenever
        // SuperKeeper is not wanted.
        if (!IsWanted(Ability.SuperKeeper))
            return;
        Step("SuperKeeper", Save);
        Step("SuperKeeper replayed", driver => Replay(driver, Ability.SuperKeeper));
    }

    private static SeController Scene => SeController.instance;
    private static cMatch Match => Scene.match;
    private static v3d Ball => Scene.ballPos;
    private static SpecialAbilityController Controller => SpecialAbilityController.Instance!;

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        // UseGoalWinCount is static and outlives the scene, so the rule sets it to false while it
        // is on and to true when it is switched off.
        scene.Add(new SceneObject("Rules")).Add(new Rule(static isOn => MatchFeaturePlaceholder.UseGoalWinCount = !isOn));
        MatchSceneBuilder.BuildFriendly(scene, seed: 7, minutes: 90);
    }

    /// <summary>
    /// With the variable unset the chain yields null, and null != false is true, so everything is
    /// wanted. Names must match the enum's exactly.
    /// </summary>
    private static bool IsWanted(Ability ability) =>
        Environment.GetEnvironmentVariable("ABILITIES")?.Split('+').Contains($"{ability}") != false;

    /// <summary>
    /// Measures towards the goal that the home side attacks, whichever way it plays: with a
    /// direction of -1, a vx of -25 gives 25.
    /// </summary>
    private static float Along(v3d place) => place.vx * Match.HomeTeam.goalDirection;

    /// <summary>
    /// The bounds are exclusive and count along the home attack. At least 0.2 seconds must remain
    /// before the next touch, and that touch must be a home player's, or the press would come too
    /// late.
    /// </summary>
    private static bool Dribbles(float from, float to) =>
        Match is
        {
            teamVal: TeamID.HOME, action: actions.DRIBBLE, nextEngineStateVal: engineStates.PLAYER_IN_CONTROL,
            nextTeamInPlay: TeamID.HOME
        }
        && Along(Ball) > from && Along(Ball) < to && Match.nextStateTime > Scene.time + 0.2f;

    /// <summary>
    /// Position 1 is the keeper, who is left out; some other home player must be within 4 of the
    /// ball while the opponents are to keep it.
    /// </summary>
    private static bool Defends() => Match is { teamVal: TeamID.AWAY, action: actions.DRIBBLE, nextTeamInPlay: TeamID.AWAY }
        && Match.HomeTeam.players.Values.Any(static man => man.teamPos > 1 && v3d.dist(man.GetPositionAbs(Scene.time), Ball) < 4);

    /// <summary>
    /// The ball must be above the height now and have over half a second left to travel, which
    /// leaves time for the press. The place tested is where the receiver stands now, not where he
    /// will meet the ball.
    /// </summary>
    private static bool ComesHigh(float height, float beyond) => Ball.vz > height && Match.nextStateTime > Scene.time + 0.5f
        && Match is { nextTeamInPlay: TeamID.HOME, nextEngineStateVal: engineStates.PLAYER_IN_CONTROL }
        && Scene.GetNextPlayerOnBall() is { teamPos: > 1 } next && Along(next.GetPositionAbs(Scene.time)) > beyond;

    /// <summary>
    /// Null empties the abilities of the home players in the cache; otherwise each gets his own
    /// dictionary with that single ability. The inner assignment stores the same dictionary that
    /// the call is given.
    /// </summary>
    private static void Give(Ability? ability)
    {
        foreach (ME.Data.SpecialAbilityContainer own in Match.HomeTeam.playerCache.Values.Select(
            static man => man.playerSetup.SpecialAbilities))
            own.InitFixedPlayerAbilities(own.PlayerAbilities = ability is { } type ? new() { [(int)type] = Charges } : []);
        Controller.ToggleAbilitiesOff();
    }

    /// <summary>High balls to a man in front of the goal are rare, so whoever dribbles plays one.</summary>
    private static cPlayResult? CrossOf(cPlayer player)
    {
        if (player.team != Match.HomeTeam || player.teamPos == 1 || Match.prevTeamInPlay != TeamID.HOME
            || Match.prevAction != actions.DRIBBLE)
            return null;
        // If the dribbler is himself the foremost, the distance below is 0, which is under 15, so
        // no cross is played and the plain plan stands.
        cPlayer target = Match.HomeTeam.players.Values.MaxBy(static man => Along(man.getPosition(0)))!;
        v3d place = target.getPosition(0);
        if (Along(place) < 22 || v3d.distXY(place, player.getPosition(0)) < 15)
            return null;
        player.endPlan();
        return player.longKick(new cPlayer.LongKickConfig
        {
            vTarget = place,
            ignorePlayers = [.. Match.persons.OfType<cPlayer>().Where(other => other != target)],
        }, true);
    }

    /// <summary>
    /// Leaves the side in the tester's hands at normal speed, with the ability just granted. Old
    /// abilities are cleared before the computer takes over, so that it cannot spend what a former
    /// attempt left.
    /// </summary>
    private void Await(Driver driver, Ability ability, Func<bool> moment)
    {
        isCrossing = ability is Ability.AcrobatShot or Ability.AerialShot;
        Give(null);
        MatchDriving.Handover.GiveBack();
        Scene.debugGameSpeed = 10;
        // The controls must be visible and active too, since a moment in which no button can be
        // pressed is of no use to Try.
        driver.SkipUntil($"a moment for {ability}", () => !Scene.ShouldControlsBeHidden()
            && Hands.Controls.Object.IsActive && moment());
        Scene.debugGameSpeed = 1;
        isCrossing = false;
        MatchDriving.Handover.TakeOver();
        // A kick that the computer had planned for him is still made, and with the ability if he had it already.
        driver.Step();
        Give(ability);
    }

    /// <summary>
    /// The condition is tested before the clock, so it runs at least once, and then once after each
    /// step. Try relies on that to sample the effect. The limit goes by Clock.RealTime, not by
    /// match time.
    /// </summary>
    private static bool Within(Driver driver, float seconds, Func<bool> hasCome)
    {
        for (double end = Clock.RealTime + seconds; !hasCome(); driver.Step())
        {
            if (Clock.RealTime > end)
                return false;
        }
        return true;
    }

    /// <summary>
    /// The last effect prefab decides where to look: fire is sought on the ball, anything else as
    /// an active player light anywhere in the scene, whoever carries it.
    /// </summary>
    private static bool Burns(Ability ability) =>
        SpecialAbilityController.SpecialAbilitiesData!.GetData(ability)!.SpecialEffectsPrefabs[^1] is BallVFX_Fire
        ? Scene.ballVisual.GetInChildren<BallVFX_Fire>() != null
        : Scenes.FindAll<Player_PointLight>(includeHidden: false).Count > 0;

    private void Use(Ability ability, Func<bool> moment, string result, Func<bool> holds, Func<bool>? asleep = null)
    {
        if (!IsWanted(ability))
            return;
        Step($"{ability}", driver =>
        {
            Widget button = Controller.SpecialAbilitiesCanvas.GetButton((int)ability)!;
            if (asleep != null)
            {
                Await(driver, ability, asleep);
                driver.Step(3);
                // Await has already granted the ability, so only the wrong place can keep the
                // button from waking.
                driver.Expect(button.IsActive && !button.Interactable, "out of place its button sleeps");
            }
            // Play goes on meanwhile, and the ball may be lost before it is his to strike.
            for (int attempt = 0; attempt == 0 || !Try(driver, ability, button); attempt++)
            {
                driver.Expect(attempt < Attempts, $"the button wakes and {ability} is played");
                Await(driver, ability, moment);
            }
            driver.Wait(0.3);
            // An effect seen at any step of Try counts, even if it is over by now.
            driver.Expect(hasBurnt || Burns(ability), "its effect shows");
            driver.Expect(holds(), result);
        });
        Step($"{ability} replayed", driver => Replay(driver, ability));
    }

    private bool Try(Driver driver, Ability ability, Widget button)
    {
        bool runs = ability is Ability.DribbleBoost or Ability.SuperSprint;
        // The running abilities need a direction held, towards the opponents' goal; for the others
        // the stick is let go.
        Hands.Push(runs ? new v3d(Match.HomeTeam.goalDirection, 0, 0) : v3d.zero);
        if (!Within(driver, 0.5f, () => button is { IsActive: true, Interactable: true }))
            return false;
        // Taken before the press, because afterwards the ball, and with it the controlled player,
        // may change.
        user = Controller.GetPlayerType()!;
        deeds.Clear();
        // Even abilities go by the keyboard and odd ones by the gamepad, so that a full run covers
        // both inputs.
        if ((int)ability % 2 == 0)
            driver.Press(Key.Digit1);
        else
            driver.Press(PadButton.Right);
        // A tackle is paid when he is at the ball, and by then his kit may glow no more.
        hasBurnt = false;
        // A spent charge is the proof of use. The effect is read before the charge, so the step in
        // which the charge goes is sampled as well.
        bool isPlayed = Within(driver, 3, () =>
        {
            hasBurnt |= Burns(ability);
            return user.GetChargesForAbility((int)ability) < Charges;
        });
        Hands.Push(v3d.zero);
        return isPlayed;
    }

    /// <summary>At the next touch the ball is the opponents', so his kick can never be made.</summary>
    private void PressTooLate(Driver driver)
    {
        Widget button = Controller.SpecialAbilitiesCanvas.GetButton((int)Ability.DrilledPass)!;
        // Repeats until the button is usable at a moment when a home player dribbles but the next
        // touch is the opponents'.
        do
        {
            Await(driver, Ability.DrilledPass, static () => Match is
            {
                teamVal: TeamID.HOME, action: actions.DRIBBLE, nextEngineStateVal: engineStates.PLAYER_IN_CONTROL,
                nextTeamInPlay: TeamID.AWAY
            });
        }
        while (!Within(driver, 0.1f, () => button is { IsActive: true, Interactable: true }));
        user = Controller.GetPlayerType()!;
        int used = Controller.AbilityUsedCounter;
        driver.Press(PadButton.Right);
        driver.SkipUntil("the loss", static () => Match.teamVal == TeamID.AWAY);
        // The press must have been counted, yet all three charges remain and the ability is not
        // left active.
        driver.Expect(Controller.AbilityUsedCounter == used + 1 && user.GetChargesForAbility((int)Ability.DrilledPass) == Charges
            && !Controller.GetAbilityFromType(Ability.DrilledPass)!.IsAbilitAreadyActive(user), "he may still use it");
    }

    /// <summary>The picture goes back as it does after a goal.</summary>
    private void Replay(Driver driver, Ability ability)
    {
        float used = user.playerSetup.SpecialAbilities.SpecialAbilityRecord[(int)ability];
        Material? Kit() => Scene.PlayerObjectBridge.GetPlayerBodyReference!(user)!.GetKitMaterial();
        MatchDriving.Handover.GiveBack();
        driver.Expect(user.GetChargesForAbility((int)ability) == Charges - 1, "it has cost one charge");
        // With nothing left to use, the computer cannot light a new effect while it plays on,
        // which would spoil the check of kit and ball.
        Match.HomeTeam.playerCache.Values.ToList()
            .ForEach(static man => man.playerSetup.SpecialAbilities.FixedPlayerAbilities.Clear());
        Scene.debugGameSpeed = 4;
        driver.SkipUntil("its end", () => Scene.time > used + 4.2f && !Scene.ShouldControlsBeHidden());
        driver.Expect(!Kit()!.Has("_Color") && Scene.ballVisual.Find("Trail")!.ActiveSelf, "kit and ball are as before");

        float now = Scene.time;
        SpecialEffectsController effects = SpecialEffectsController.Instance!;
        // Drives the effects by hand from before the use, past it, to the present. Used at 30,
        // that is 26.5, 30.2 and a time beyond 34.2. No step of the driver comes between this and
        // the check.
        foreach (float time in (float[])[used - 3.5f, used + 0.2f, now])
        {
            effects.UpdateStep_effects(time);
            effects.UpdateStep_sound(time);
        }
        driver.Expect(Burns(ability), "a replay shows it again");
        driver.Expect(user.GetChargesForAbility((int)ability) == Charges - 1, "and costs none");
        Scene.debugGameSpeed = 1;
    }

    /// <summary>The engine's saves do not ask for a passive ability, so this one is made to.</summary>
    private void Save(Driver driver)
    {
        // The delegate is static, so the plain one is kept and put back once the save is made.
        ModularMatchDelegates.KeeperSaveDelegate plain = cPlayer.KeeperSave!;
        Give(Ability.SuperKeeper);
        MatchDriving.Handover.GiveBack();
        user = Match.HomeTeam.teamPos[1];
        // The ability is asked for only when this keeper saves and the play is the home side's; if
        // the answer is no play result, the plain save is made.
        cPlayer.KeeperSave = (keeper, shootout, goalDir) => keeper == user && Match.teamVal == TeamID.HOME
            && MatchdayData.instance.TestForPassiveAbility!(TeamID.HOME, keeper.playerNum,
                (int)PassiveCheckType.KeeperSave, Match.time)
                is cPlayResult caught ? caught : plain(keeper, shootout, goalDir);
        Scene.debugGameSpeed = 10;
        driver.SkipUntil("a save", () => user.GetChargesForAbility((int)Ability.SuperKeeper) < Charges);
        (cPlayer.KeeperSave, Scene.debugGameSpeed) = (plain, 1);
        driver.Wait(0.3);
        driver.Expect(Burns(Ability.SuperKeeper) && Match.ball.getPlayerAbs(Scene.time) == user, "he glows and holds the ball");
    }

    /// <summary>
    /// The first event of the user that carries an ability, or null; events made without one are
    /// passed over.
    /// </summary>
    private T? Deed<T>() where T : MEEvent =>
        deeds.OfType<T>().FirstOrDefault(deed => deed.Subject == user.Pointer && deed.SpecialAbilityID != 0);

    private bool Shows(MESpecialAbilityAnimationOverride clip) =>
        deeds.Exists(deed => deed.Subject == user.Pointer && deed.AbilityAnimOverride == clip);

    /// <summary>Where his kick sends the ball in that time, whoever stands in its way.</summary>
    private (float Length, float Height) Flight(float seconds)
    {
        // Without such an event the result is (0, 0), which fails every lower bound.
        if (Deed<MEEvent>() is not { StartTime: var kick })
            return default;
        // Looks just past the kick, so that the section found is the one it begins. For a kick at
        // 100 and 0.3 seconds, the search is at 100.01 and the ball is sampled at 100.3 less one
        // SimTime.
        p3d flight = Match.ball.findSection(kick + 0.01f);
        v3d end = flight.position(kick + seconds - ME.Match.SimTime);
        return (v3d.dist(flight.kickPosition, end), end.vz);
    }
}
