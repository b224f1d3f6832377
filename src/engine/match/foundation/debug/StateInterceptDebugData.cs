/*
 * Collects interception results in a list that starts empty.
 */
namespace ME;

public class StateInterceptDebugData
{
    public List<cInterceptPointGenResult> interceptResults = [];
}
