/*
 * Common base of the people in a match, which makes them findable by id from anywhere.
 */
namespace ME;

public class Person
{
    public static readonly Dictionary<EntityId, Person> s_GlobalPersonLookUp = [];

    public Match match = null!;
    public SceneObject? PlayerObject;
    public Func<float, v3d>? GetPosition;
    public Func<float, v3d>? GetPositionAbs;

    public EntityId Id { get; }

    public Person(EntityId ID)
    {
        Id = ID;
        // Assignment rather than Add: when ids are handed out again, the newer person replaces the
        // older one instead of throwing.
        s_GlobalPersonLookUp[ID] = this;
    }

    public static Person? GetPersonFromRawID(uint id) => s_GlobalPersonLookUp.GetValueOrDefault(new EntityId(id));

    public virtual int GetPlayerNum() => 0;
}
