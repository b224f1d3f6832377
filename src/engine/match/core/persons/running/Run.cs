namespace ME;

/// The plain form of a run: what a record of a whole run carries.
public class Run
{
    public class Section
    {
        public float Time;
        public Vector3 Position, Velocity, Acceleration;
    }

    public readonly List<Section> Sections = [];
    public float Stop;

    public int SectionCount => Sections.Count;

    public void AddSection(float time, Vector3 position, Vector3 velocity, Vector3 acceleration) =>
        Sections.Add(new Section { Time = time, Position = position, Velocity = velocity, Acceleration = acceleration });
}
