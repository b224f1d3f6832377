
namespace ME;

public class MatchInputFreeKick(float time, InputKickActions.PassSettings settings) : MatchInput(Type.FreeKick, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
