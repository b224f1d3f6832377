/*
 * Creating one records its id, then makes it the match's physio.
 */
namespace ME;

public sealed class Physio : Person
{
    public Physio(Match match, EntityId entityID) : base(entityID) => match.RegisterPhysio(this);
}
