using ME;
using ME.Data;

namespace Platform;

/// <summary>
/// What a match of two computer sides brings. Shown and left alone it plays the same, so whoever needs a goal looks here for a
/// seed that has it: what a fixed one brings changes with every rule of play.
/// </summary>
public sealed class PlayedMatch
{
    private const int FirstSeed = 11, MostSeeds = 300;
    private const float FirstSeconds = 20, LastSeconds = 10;

    private static readonly Dictionary<(int Seed, float Minutes, Action? Prepare), PlayedMatch> played = [];

    private readonly float lastGoalSecond;
    private int allGoals;

    private PlayedMatch(int seed, float minutes, Action? prepare)
    {
        (Seed, lastGoalSecond) = (seed, minutes * 60 - LastSeconds);
        var game = new HeadlessMatch(FixtureMaker.Make(seed), minutes);
        prepare?.Invoke();
        SeController.instance.OnStateShown += Note;
        game.Play();
        (Hash, HasHomeScorer) = (game.Hash, game.Stats.teams[TeamID.HOME].scorerIDs.Count > 0);
        HasAwayShot = game.Stats.teams[TeamID.AWAY].shot > 0;
    }

    public int Seed { get; }

    public ulong Hash { get; }

    public bool HasHomeScorer { get; }

    public bool HasAwayShot { get; }

    /// <summary>
    /// The first goals, as far as they are shots from play that went straight in, with time to look on before and to celebrate.
    /// </summary>
    public int Goals { get; private set; }

    /// <summary>By an opponent, after a second or more in the air.</summary>
    public int RestartsCutOut { get; private set; }

    /// <summary>Somebody was hurt, and could carry on untreated.</summary>
    public int Knocks { get; private set; }

    /// <param name="prepare">What else is done to the match at its start; a static method, so that it is known again.</param>
    public static PlayedMatch With(Predicate<PlayedMatch> what, float minutes = 3, Action? prepare = null) =>
        Enumerable.Range(FirstSeed, MostSeeds).Select(seed => Play(seed, minutes, prepare)).First(match => what(match));

    public static int SeedWithGoals(int goals = 1, float minutes = 3) => With(match => match.Goals >= goals, minutes).Seed;

    private static PlayedMatch Play(int seed, float minutes, Action? prepare) =>
        played.TryGetValue((seed, minutes, prepare), out PlayedMatch? known) ? known
            : played[(seed, minutes, prepare)] = new PlayedMatch(seed, minutes, prepare);

    private void Note(cState state)
    {
        if (state is { IsTakenRestart: true, action: actions.INTERCEPT } && state.nextStateTime - state.time > 1)
            RestartsCutOut++;
        if (state.engineStateVal == engineStates.INJURY_NO_WITHDRAWAL)
            Knocks++;
        if (state is not { engineStateVal: engineStates.GOAL, goal: { } goal })
            return;
        bool isPlain = goal.goalType == (int)goalTypes.OPEN_PLAY && state.prevEngineState == engineStates.PLAYER_IN_CONTROL
            && state.clockTime > FirstSeconds && state.clockTime < lastGoalSecond;
        if (isPlain && Goals == allGoals)
            Goals++;
        allGoals++;
    }
}
