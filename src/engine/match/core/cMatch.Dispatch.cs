/*
 * Gives the match its parameterless runState entry point, which throws NotImplementedException
 * when called.
 */
namespace ME;

public partial class cMatch
{
    public void runState() => throw new NotImplementedException();
}
