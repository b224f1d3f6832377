
namespace ME;

public class MatchInputThrowIn(float time, InputKickActions.PassSettings settings) : MatchInput(Type.ThrowIn, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
