namespace ME;

public static partial class ModularMatchSections
{
    public static cPlayResult Shoot_Qev(cActionShoot action, cPlayer player) => throw new NotImplementedException();
}
