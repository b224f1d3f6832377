namespace ME;

/// <summary>The rules of play, one section a file. Every rule is a static method that a slot can hold.</summary>
public static partial class ModularMatchSections
{
    public const float MaxDistFor5050 = 10;

    public static bool isSuperSlide;
    public static bool isSuperTackle;
    public static uint PlayerOnBallAtSuperTackle;
    public static bool CanUseDribbleBoost = true;
    public static bool CanUseSuperSprint = true;
    public static bool isBotSuperSprint;
    public static bool Debug_StopOppTackling;
    public static bool Debug_YouAlwaysWin;

    public static cSoccerEngine soccerEngine => cSoccerEngine.instance;

    public static cPlayResult Shoot_Qev(cActionShoot action, cPlayer player) => new ShotAtGoal(player, action).Play();
}
