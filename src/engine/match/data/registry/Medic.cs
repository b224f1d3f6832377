/*
 * Creating one records its id, then makes it the match's medic.
 */
namespace ME;

public sealed class Medic : Person
{
    public Medic(Match match, EntityId entityID) : base(entityID) => match.RegisterMedic(this);
}
