/*
 * Groups interception results by player, beside ball points and timing values.
 */
namespace ME;

public class cInterceptDebugData
{
    public Dictionary<cPlayer, List<InterceptPointResult>> interceptResults = [];
    public v3d[] ballPoints = [];
    public float simTime;
    public float timeStep;
    public string source = "";
}
