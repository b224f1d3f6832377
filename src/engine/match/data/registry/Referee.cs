/*
 * Creating one records its id, then makes it the match's referee.
 */
namespace ME;

public sealed class Referee : Person
{
    public Referee(Match match, EntityId entityID) : base(entityID) => match.RegisterReferee(this);
}
