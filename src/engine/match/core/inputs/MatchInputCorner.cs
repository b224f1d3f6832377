
/*
 * Adds pass settings to a corner input; the base gets a null player, so construction leaves
 * TeamPerforming UNDEFINED.
 */
namespace ME;

public class MatchInputCorner(float time, InputKickActions.PassSettings settings) : MatchInput(Type.Corner, time, null)
{
    public InputKickActions.PassSettings PassSettings = settings;
}
