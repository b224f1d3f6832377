/*
 * Creating one records its id, then appends it to the match's linesmen.
 */
namespace ME;

public sealed class Linesman : Person
{
    public Linesman(Match match, EntityId entityID) : base(entityID) => match.RegisterLinesman(this);
}
