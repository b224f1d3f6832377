
namespace ME;

public class MatchInputKickOff(float time, InputKickActions.PassSettings settings) : MatchInput(Type.KickOff, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
