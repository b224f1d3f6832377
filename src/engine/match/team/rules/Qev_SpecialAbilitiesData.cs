/*
 * Groups the special abilities by kind of play and turns an ability id into the numbers for a pass
 * or a shot. A caller asks GetAbilityIDsFromType which ids suit an input, then GetPassData or
 * GetSpecialShotData how the ball is struck. Ids travel as plain ints and are cast back to the
 * enum, and an id without a case of its own gets default data, not an error. Dribble abilities
 * carry no kick data; they are granted through static flags here and in ModularMatchSections.
 */
using static ME.Qev_SpecialAbilitiesData.SpecialAbilityType;

namespace ME;

/// <summary>The special abilities as the engine knows them: which ride on which kind of play, and how they kick.</summary>
public static partial class Qev_SpecialAbilitiesData
{
    /// <summary>
    /// The int lists and the casts in this class depend on these numbers, so a renumbered member
    /// changes what an id held elsewhere means.
    /// </summary>
    public enum SpecialAbilityType
    {
        None = 0, PowerShot = 1, DribbleBoost = 2, SuperSprint = 3, HeaderSpecialistDef = 4, DrilledPass = 5,
        WhippedCross = 6, DeadBallSpecialist = 7, CrunchingTackle = 8, CurledShot = 9, OneTwo = 10, BallMagnet = 11,
        AcrobatPass = 12, FarThrow = 13, AerialShot = 14, AcrobatShot = 15, TrickShot = 16, TikaTaka = 17,
        HollywoodBall = 18, DiveSpecialist = 19, KeeperCharge = 20, SuperKeeper = 21, KeeperPunch = 22,
        SuperTackle = 23, SetPieceSavingSpecialist = 24, CornerSpecialist = 25, LongThrowSpecialist = 26,
        SuperGoalKick = 27, PenaltySpecalist = 28,
    }

    public enum InputType
    {
        GroundShot = 0, Pass = 1, Tackle = 2, Dribble = 3, LongBall = 4,
        VolleyShot = 5, Shot = 6, VolleyPass = 7, GroundPass = 8,
    }

    /// <summary>
    /// ShotAtGoal looks for a volley ability first when the ball is at this height or above.
    /// </summary>
    public const float AcrobatHeight = 1.5f;

    /// <summary>While a boost is active, every tackle fails.</summary>
    [NotCarried] public static bool InDribbleBoost;

    /// <summary>
    /// Set when a sprint is granted below; while it is true another sprint is refused.
    /// </summary>
    [NotCarried] public static bool InSuperSprint;

    public static readonly List<int> AttackingSpecialAbilities = Ids(PowerShot, DribbleBoost, SuperSprint, DrilledPass,
        WhippedCross, CurledShot, AcrobatPass, AerialShot, AcrobatShot, HollywoodBall);
    public static readonly List<int> DefensiveSpecialAbilities = Ids(CrunchingTackle, SuperTackle);
    public static readonly List<int> SpecialAbilityPassIDs = Ids(DrilledPass, AcrobatPass);
    public static readonly List<int> SpecialAbilityLongBallIDs = Ids(HollywoodBall, DrilledPass, WhippedCross);
    public static readonly List<int> SpecialAbilityShotIDs = Ids(PowerShot, CurledShot);
    public static readonly List<int> VolleyShots = Ids(AcrobatShot, AerialShot);
    public static readonly List<int> VolleyPass = Ids(AcrobatPass);
    public static readonly List<int> SpecialAbilityTackleIDs = Ids(SuperTackle);
    public static readonly List<int> SpecialAbilityDribbleIDs = Ids(DribbleBoost);
    public static readonly List<int> GetAllSpecialAbilityShotIDs = Ids(PowerShot, CurledShot, AcrobatShot, AerialShot);
    public static readonly List<int> GetAllSpecialAbilityPassIDs = Ids(DrilledPass, WhippedCross, AcrobatPass);

    private static readonly List<int> NoAbilities = [];

    /// <summary>
    /// Hands out the shared static list itself, so a caller that adds or removes an id changes it
    /// for all later callers. InputType.Shot has no case and gets the empty list.
    /// </summary>
    public static List<int> GetAbilityIDsFromType(InputType type) => type switch
    {
        InputType.GroundShot => SpecialAbilityShotIDs,
        InputType.Pass => SpecialAbilityPassIDs,
        InputType.Tackle => SpecialAbilityTackleIDs,
        InputType.Dribble => SpecialAbilityDribbleIDs,
        InputType.LongBall or InputType.GroundPass => SpecialAbilityLongBallIDs,
        InputType.VolleyShot => VolleyShots,
        InputType.VolleyPass => VolleyPass,
        _ => NoAbilities,
    };

    /// <summary>A player of the engine uses an ability one time in this many.</summary>
    public static int GetBotAbilityUseChance(InputType input) => input switch
    {
        InputType.Tackle or InputType.LongBall => 2,
        InputType.Dribble => 10,
        _ => 3,
    };

    /// <summary>
    /// Only the whipped cross looks at the player and the target. None or an id that is not a pass
    /// ability gives an ordinary ground pass at 20 to 30.
    /// </summary>
    public static SpecialAbilityPassData GetPassData(cPlayer player, cPlayer? target, int id) => (SpecialAbilityType)id switch
    {
        DrilledPass => new(new cRange(30, 35), v3d.zero, true, 0),
        SpecialAbilityType.WhippedCross => GetWhippedCrossData(player, target),
        AcrobatPass => new(new cRange(25, 32), v3d.zero, true, 0),
        HollywoodBall => new(new cRange(25, 35), v3d.zero, false, 0.3f),
        _ => new(new cRange(20, 30), v3d.zero, true, 0),
    };

    /// <summary>
    /// Works in two steps: find a point to aim at, then take the vector from the crosser to it as
    /// curl and turn one of its signs according to the quarter of the pitch he stands in. The
    /// vector is not normalised, so a wider cross gets a larger curl.
    /// </summary>
    public static SpecialAbilityPassData GetWhippedCrossData(cPlayer player, cPlayer? targetPlayer)
    {
        v3d goal = player.GetOppositionGoalPos();
        v3d crosser = player.getPosition(0);
        v3d aim;
        if (targetPlayer != null)
        {
            // Halfway between the target and the goal.
            aim = (targetPlayer.getPosition(0) + goal) * 0.5f;
        }
        else
        {
            // Without a target the aim uses where the crosser will be in half a second, goes half
            // the remaining way to the goal line and sits in the middle of the pitch. From x = 30
            // with the goal at 50, that is x = 40, y = 0.
            v3d ahead = player.getPosition(0.5f);
            aim = new v3d(ahead.vx + (goal.vx - ahead.vx) / 2, 0, ahead.vz);
        }

        v3d curl = aim - crosser;
        // Positive y fixes the sign of curl.vy, negative y that of curl.vx, and the two halves of
        // the pitch use opposite signs. From (40, 20) with the aim at (45, 0), curl (5, -20)
        // becomes (5, 20). A crosser at y = 0 keeps the plain vector, and x = 0 counts with the
        // negative half.
        if (crosser.vx > 0)
        {
            if (crosser.vy > 0)
                curl.vy = MathF.Abs(curl.vy);
            else if (crosser.vy < 0)
                curl.vx = -MathF.Abs(curl.vx);
        }
        else if (crosser.vy > 0)
        {
            curl.vy = -MathF.Abs(curl.vy);
        }
        else if (crosser.vy < 0)
        {
            curl.vx = MathF.Abs(curl.vx);
        }

        return new(new cRange(30, 35), curl, false, 0.3f);
    }

    /// <summary>
    /// Ids other than the three named here, None included, give a power shot.
    /// </summary>
    public static SwipeKickShoot.ShotData GetSpecialShotData(int id, cPlayer player, v3d shotPos) => (SpecialAbilityType)id switch
    {
        CurledShot => CurledShotData(player, shotPos),
        AerialShot or AcrobatShot => AcrobatShotData(player, shotPos),
        _ => PowerShotData(player, shotPos),
    };

    /// <summary>
    /// Of shotPos only the side matters, since StraightShot reduces it to a left or right target.
    /// The power value is 10 here and 5 for an acrobatic shot.
    /// </summary>
    public static SwipeKickShoot.ShotData PowerShotData(cPlayer player, v3d shotPos) =>
        SwipeKickShoot.CalculatePowerShot(StraightShot(player, shotPos, 10));

    public static SwipeKickShoot.ShotData AcrobatShotData(cPlayer player, v3d shotPos)
    {
        SwipeKickShoot.ShotData shot = SwipeKickShoot.CalculatePowerShot(StraightShot(player, shotPos, 5));
        // Aerial shots come through here too, so their data also carries the AcrobatShot id.
        shot.SpecialAbilityID = (int)AcrobatShot;
        return shot;
    }

    public static SwipeKickShoot.ShotData CurledShotData(cPlayer player, v3d shotPos)
    {
        // Drawn from the engine's shared generator, so an added or removed draw shifts the random
        // numbers that follow.
        float bend = cSoccerEngine.instance.rand.minMax(2, 3);
        // Target corner and bend must agree: left takes the top left corner with a negative bend,
        // anything else the top right with a positive one.
        bool toTheLeft = SwipeKickShoot.SideOf(shotPos, player) == SwipeKickShoot.eShotTarget.Left;
        return SwipeKickShoot.CalculateCurledShot(new SwipeKickShoot.ShotInput
        {
            ShotTarget = toTheLeft ? SwipeKickShoot.eShotTarget.TopLeft : SwipeKickShoot.eShotTarget.TopRight,
            LineCurvature = new v3d(toTheLeft ? -bend : bend, 0, 0),
            PlayerShooting = player,
            PowerScale = 0.95f,
        });
    }

    /// <summary>A sprint or a boost that was just fired stops both.</summary>
    public static bool CanDribbleAbilitesBeTriggered(int id, cPlayer player)
    {
        // Both permissions must stand, because a grant below clears only its own and nothing here
        // sets it back.
        if (!ModularMatchSections.CanUseDribbleBoost || !ModularMatchSections.CanUseSuperSprint)
            return false;

        // This is more than a question: a true answer has already spent the permission, marked the
        // sprint as running and made the team's player attack. Call it only when the ability is
        // really to be fired.
        if (id == (int)SuperSprint && !InSuperSprint)
        {
            ModularMatchSections.CanUseSuperSprint = false;
            player.team.ForcePlayerToAttack = true;
            InSuperSprint = true;
            return true;
        }

        if (id == (int)DribbleBoost && !InDribbleBoost)
        {
            // A boost spends its permission but leaves InDribbleBoost and ForcePlayerToAttack as
            // they are.
            ModularMatchSections.CanUseDribbleBoost = false;
            return true;
        }

        return false;
    }

    private static SwipeKickShoot.ShotInput StraightShot(cPlayer player, v3d shotPos, float power) => new()
    {
        ShotTarget = SwipeKickShoot.SideOf(shotPos, player),
        PlayerShooting = player,
        PowerScale = 0.95f,
        PowerShotValue = power,
    };

    private static List<int> Ids(params SpecialAbilityType[] types) => types.Select(type => (int)type).ToList();
}
