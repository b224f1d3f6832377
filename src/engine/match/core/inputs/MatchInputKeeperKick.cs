
namespace ME;

public class MatchInputKeeperKick(float time, InputKickActions.PassSettings settings) : MatchInput(Type.KeeperKick, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
