/*
 * Declares three match methods, for set-up, dribbling and attribute checks, which throw
 * NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public void init(cMatchSetup setup, cSoccerEngine soccerEngine) => throw new NotImplementedException();

    public void UpdateLastDribblingPlayer(cPlayer player, float duration) => throw new NotImplementedException();

    public void RunPlayerAttributeAssertions() => throw new NotImplementedException();
}
