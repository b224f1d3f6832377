using static ME.engineStates;
using static ME.Qev_SpecialAbilitiesData;

namespace ME;

/// <summary>
/// Who used which ability when, in simulated time. The engine runs seconds ahead of the picture, so all that it asks about
/// charges, waits and running abilities is read from here; gauges and effects follow the picture and steer nothing.
/// </summary>
public sealed class AbilityLedger
{
    public readonly record struct Use(cPlayer Player, SpecialAbilityType Type, float Time);

    public const float NearestToShoot = 10, NarrowestToCross = 10.88f;

    private readonly List<Use> uses = [];
    private readonly List<float> restarts = [];

    /// <summary>A computer player has chosen an ability; a rollback has taken a use back.</summary>
    public event Action<Use>? BotUsed, Undone;

    public IReadOnlyList<Use> Uses => uses;

    private static cMatch Match => cMatch.instance;

    /// <summary>How long an ability runs, and with it its effect.</summary>
    public static float SecondsOf(SpecialAbilityType type) => type switch
    {
        SpecialAbilityType.DribbleBoost or SpecialAbilityType.SuperSprint or SpecialAbilityType.FarThrow => 4,
        SpecialAbilityType.SuperTackle or SpecialAbilityType.CrunchingTackle or SpecialAbilityType.HollywoodBall => 3,
        SpecialAbilityType.SuperKeeper or SpecialAbilityType.WhippedCross => 2,
        _ => 1.5f,
    };

    /// <summary>A restart ends every activation.</summary>
    public static bool IsRestart(int state) => state is KICK_OFF or KEEPER_KICK_PREPARE or KICK_OFF_PREPARE or THROW_IN_PREPARE
        or GOAL_KICK_PREPARE or CORNER_PREPARE or KICK_OFF_DECISION or FREE_KICK_PREPARE;

    /// <summary>
    /// Whether an ability that needs the ball at his feet may be used from where he stands in the loaded state.
    /// </summary>
    public static bool IsInPlaceFor(SpecialAbilityType type, cPlayer player, float ahead)
    {
        v3d place = v3d.pitchPos(player.team.goalDirection, player.getPosition(ahead));
        return type switch
        {
            SpecialAbilityType.PowerShot or SpecialAbilityType.CurledShot => place.vx >= NearestToShoot,
            SpecialAbilityType.WhippedCross => place.vx >= NearestToShoot && MathF.Abs(place.vy) > NarrowestToCross,
            SpecialAbilityType.HollywoodBall => place.vx < 0,
            _ => true,
        };
    }

    public int ChargesLeft(cPlayer player, int ability)
    {
        int left = player.GetInitialChargesForAbility(ability);
        foreach (Use use in uses)
        {
            if (use.Player == player && (int)use.Type == ability)
                left--;
        }
        return Math.Max(left, 0);
    }

    public float? LastUseOf(cPlayer player)
    {
        for (int i = uses.Count - 1; i >= 0; i--)
        {
            if (uses[i].Player == player)
                return uses[i].Time;
        }
        return null;
    }

    /// <summary>
    /// The user's input for an ability that no kick carries: it runs from this shown time, and what follows is played anew.
    /// </summary>
    public void SwitchOn(cPlayer player, SpecialAbilityType type, float time)
    {
        uses.Insert(uses.FindLastIndex(use => use.Time <= time) + 1, new Use(player, type, time));
        Match.PlayAnew();
    }

    internal bool MayUse(DelegateStructs.BotAbilityCondition wanted)
    {
        cPlayer player = Match.teams[wanted.TeamID].teamPos[wanted.PlayerID];
        var type = (SpecialAbilityType)wanted.AbilityID;
        return Match.engineStateVal == PLAYER_IN_CONTROL && ChargesLeft(player, wanted.AbilityID) > 0
            && ActiveFor(type) != player && IsInPlaceFor(type, player, 0);
    }

    internal void BookForBot(DelegateStructs.BotAbilityAssignment wanted)
    {
        cPlayer player = Match.teams[wanted.TeamID].teamPos[wanted.PlayerID];
        if (Book(player, wanted.AbilityID))
            BotUsed?.Invoke(uses[^1]);
    }

    /// <summary>Told of every kick, the user's too, when it is played and not when it is only planned.</summary>
    internal void BookKick(cPlayer kicker, int ability) => Book(kicker, ability);

    internal bool ShouldStopFouls(cPlayer tackler, cPlayer tackled)
    {
        foreach (int ability in tackler.SpecialAbilityDictionary().Keys)
        {
            if (ActiveFor((SpecialAbilityType)ability) is { } player && (player == tackler || player == tackled))
                return true;
        }
        return false;
    }

    /// <summary>Before a state is resolved: the rules' switches are set for its time.</summary>
    internal void BeginState()
    {
        if (IsRestart(Match.engineStateVal))
            restarts.Add(Match.time);
        // In a user's match it spoils only the tackles on the man himself, whoever has the ball by then.
        InDribbleBoost = Running(SpecialAbilityType.DribbleBoost) is var (booster, _, _)
            && (Match.UserTeam.isBot || booster == Match.FindInSquad(Match.teamVal, Match.playerOnBall));
        ModularMatchSections.CanUseDribbleBoost = true;
        // A computer's side sprints so once in a match, and boosts nobody meanwhile.
        InSuperSprint = uses.Exists(static use => use.Type == SpecialAbilityType.SuperSprint && use.Player.team.isBot);
        Use? sprint = Running(SpecialAbilityType.SuperSprint);
        ModularMatchSections.CanUseSuperSprint = sprint?.Player.team.isBot != true;
        if (sprint is var (sprinter, type, began))
            (sprinter.SuperSprintStartTime, sprinter.SuperSprintEndTime) = (began, began + SecondsOf(type));
    }

    internal void Rollback(float from)
    {
        while (restarts.Count > 0 && restarts[^1] >= from)
            restarts.RemoveAt(restarts.Count - 1);
        while (uses.Count > 0 && uses[^1].Time >= from)
        {
            Use undone = uses[^1];
            uses.RemoveAt(uses.Count - 1);
            Undone?.Invoke(undone);
        }
    }

    private bool Book(cPlayer player, int ability)
    {
        // A computer player's kick is reported twice: when he chooses the ability and when he strikes.
        if (ability == 0 || ChargesLeft(player, ability) == 0 || LastUseOf(player) == Match.time)
            return false;
        uses.Add(new Use(player, (SpecialAbilityType)ability, Match.time));
        return true;
    }

    /// <summary>Of each ability only the latest use counts.</summary>
    private Use? Running(SpecialAbilityType type)
    {
        for (int i = uses.Count - 1; i >= 0; i--)
        {
            if (uses[i].Type == type)
                return Match.time < uses[i].Time + SecondsOf(type) ? uses[i] : null;
        }
        return null;
    }

    private cPlayer? ActiveFor(SpecialAbilityType type) =>
        Running(type) is { } use && (restarts.Count == 0 || restarts[^1] <= use.Time) ? use.Player : null;
}
