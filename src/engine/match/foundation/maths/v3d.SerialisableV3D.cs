namespace ME;

public partial struct v3d
{
    /// <summary>A vector as it is stored in serialised data.</summary>
    [Serializable]
    public struct SerialisableV3D(v3d vec)
    {
        public float vx = vec.vx;
        public float vy = vec.vy;
        public float vz = vec.vz;

        public override readonly string ToString() => FormattableString.Invariant($"SerialzableV3D({vx},{vy},{vz})");
    }
}
