/*
 * Builds a match from a seed and shares its random generator, setup, statistics and places with
 * the rest of the program. The seeded constructor sets up the shared objects first, then creates
 * the match, fills the places and calls init last. The engine and the match are both reachable
 * through static instances, so a newly built one replaces the one before. The random picks of
 * celebrations and flourishes go through one weighted draw on the match's generator.
 */
namespace ME;

/// <summary>The root of one simulated match. Builds the running match and holds what everybody in it shares.</summary>
public partial class cSoccerEngine
{
    public static cSoccerEngine instance = null!;

    public SeController seController = null!;
    public cPlaces places;
    public cMatchStats matchStats = null!;
    public cInjuries injuries = null!;
    public cMatchSetup matchSetup = null!;
    public DeterministicRandom rand = null!;

    public readonly List<(CelebTypes kind, float weight)> celebrationChances = new();
    public readonly List<(flourishTypes kind, float weight)> flourishChances = new();
    public readonly List<(backgroundFlourishTypes kind, float weight)> backGroundFlourishChances = new();

    public const float linesmenOffset = 1.5f;
    /// <summary>
    /// Must equal the sum of the weights in FillChances: seven kinds at 1, two at 0.3, three at 0.5
    /// and one at 0.7 make 9.8.
    /// </summary>
    public const float TOTAL_CELEBRATION_CHANCE = 9.8f;
    /// <summary>
    /// Seven kinds at weight 1 each. A kind added to the enum joins the list by itself, but this
    /// total has to be raised by hand or the last kind is out of reach.
    /// </summary>
    public const float TOTAL_FLOURISH_CHANCE = 7f;
    public const float TOTAL_BACKGROUND_FLOURISH_CHANCE = 7f;

    public enum specialShotTypes { NULL, OPEN_PLAY, FREE_KICK, PEN, CORNER, KICKOFF }
    public enum flourishTypes { CHEERING, CLAPPING, FIST_PUMP, FLEX, NUMBER1, KISS_FINGER, MEXICAN_WAVE }
    public enum backgroundFlourishTypes { ARMS_UP, ARMS_OUT, PUMP, FIST_PUMP, CLAPPING, POINT_SKY, FINGER_POINT }

    /// <summary>
    /// There is no copy in the engine: reading and writing go to the static cMatch.instance, so
    /// every engine sees the same match.
    /// </summary>
    public cMatch match
    {
        get => cMatch.instance;
        set => cMatch.instance = value;
    }

    /// <summary>
    /// Fills only the places and the chances. The generator, setup and statistics stay null, so the
    /// random picks cannot be used after this constructor alone.
    /// </summary>
    public cSoccerEngine()
    {
        places = new cPlaces();
        FillChances();
    }

    public cSoccerEngine(int seed, SeController seController) : this()
    {
        this.seController = seController;
        // Published before anything else is built, so code called from here on can find the
        // engine, though its later fields are still null.
        instance = this;
        SwipeKickInputController.StartMatch(seController);
        TackleLineUI.StartMatch(seController);
        rand = new DeterministicRandom(seed);
        // This is the same object as rand, so draws through either advance one sequence. Noise
        // gets its own generator, seeded from the match seed, and its draws leave the match's
        // sequence alone.
        DeterministicRandoms.Match = rand;
        DeterministicRandoms.Noise = new DeterministicRandom(DeterministicRandoms.NoiseSeed(seed));

        matchSetup = new cMatchSetup();
        matchSetup.periods = new cPeriods(MatchdayData.instance.GetMatchLengthHandler.Execute(), 2f);
        matchStats = new cMatchStats();
        injuries = new cInjuries { soccerEngine = this };

        match = new cMatch { seController = seController };
        // createPlaces reads the dimensions from matchSetup, so the setup has to exist by now;
        // init comes after it and finds the places filled.
        createPlaces();
        match.init(matchSetup, this);
    }

    private void FillChances()
    {
        celebrationChances.AddRange([
            (CelebTypes.KNEE_SLIDE, 1f), (CelebTypes.CHEST_SLIDE, 1f), (CelebTypes.ARM_UP, 1f), (CelebTypes.FIST_BOB, 1f),
            (CelebTypes.HANDS_OUT, 1f), (CelebTypes.POINT_TO_SKY, 1f), (CelebTypes.CAN_YOU_HEAR_ME, 0.3f),
            (CelebTypes.AEROPLANE, 1f), (CelebTypes.HEART, 0.5f), (CelebTypes.HANDS_BEHIND_HEAD, 0.7f),
            (CelebTypes.SHUSH, 0.3f), (CelebTypes.TELEPHONE, 0.5f), (CelebTypes.SUCK_THUMB, 0.5f)]);
        foreach (flourishTypes kind in Enum.GetValues<flourishTypes>())
            flourishChances.Add((kind, 1f));
        foreach (backgroundFlourishTypes kind in Enum.GetValues<backgroundFlourishTypes>())
            backGroundFlourishChances.Add((kind, 1f));
    }

    public CelebTypes GetRandomCelebration() => Pick(celebrationChances, TOTAL_CELEBRATION_CHANCE, CelebTypes.FIST_BOB);
    public flourishTypes GetRandomFlourish() => Pick(flourishChances, TOTAL_FLOURISH_CHANCE, flourishTypes.CHEERING);
    public backgroundFlourishTypes GetRandomBackgroundFlourish() =>
        Pick(backGroundFlourishChances, TOTAL_BACKGROUND_FLOURISH_CHANCE, backgroundFlourishTypes.ARMS_UP);

    /// <summary>
    /// One draw is scaled to the total, and the first kind whose running sum exceeds it wins. If
    /// Float gives 0.5 for celebrations, the draw is 4.9; the sum is 4 after FIST_BOB and 5 after
    /// HANDS_OUT, so HANDS_OUT is picked. The order of the list thus affects what a seed yields.
    /// The fallback serves a draw that no sum exceeds, for instance through rounding.
    /// </summary>
    private T Pick<T>(List<(T kind, float weight)> chances, float total, T fallback)
    {
        float draw = rand.Float() * total;
        float sum = 0f;
        foreach ((T kind, float weight) in chances)
        {
            sum += weight;
            if (draw < sum)
                return kind;
        }
        return fallback;
    }

    /// <summary>
    /// Anything but HOME gives HOME, and that includes NONE.
    /// </summary>
    public static TeamID otherTeam(TeamID homeAway) => homeAway == TeamID.HOME ? TeamID.AWAY : TeamID.HOME;
}
