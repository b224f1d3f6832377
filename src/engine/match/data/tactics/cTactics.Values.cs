namespace ME.Data;

public sealed partial class cTactics
{
    public enum InstType
    {
        WIDTH = 0, MENTALITY = 1, TEMPO = 2, CREATIVITY = 3, PASSING = 4, ATT_STYLE = 5, FORWARDS = 6, WINGERS = 7,
        MIDFIELDERS = 8, PRESSING = 9, TACKLING = 10, BACKLINE = 11, CAPTAIN = 12, PEN_TAKER = 13, L_FREEKICK = 14,
        R_FREEKICK = 15, L_CORNER = 16, R_CORNER = 17,
    }

    public struct TacticsOption(byte value) : IEquatable<TacticsOption>
    {
        public byte value = value;

        public static implicit operator int(TacticsOption option) => option.value;

        public void ModifyValue(byte newValue) => value = newValue;

        public static bool operator ==(TacticsOption a, TacticsOption b) => a.value == b.value;

        public static bool operator !=(TacticsOption a, TacticsOption b) => a.value != b.value;

        public readonly bool Equals(TacticsOption other) => value == other.value;

        public override readonly bool Equals(object? obj) => obj is TacticsOption other && Equals(other);

        public override readonly int GetHashCode() => value.GetHashCode();

        public override readonly string ToString() => value.ToString();
    }

    /// <summary>An index into the roles that the slot's position may take.</summary>
    public struct TacticsRole(int value) : IEquatable<TacticsRole>
    {
        public int value = value;

        public static implicit operator int(TacticsRole role) => role.value;

        public void ModifyValue(int newValue) => value = newValue;

        public static bool operator ==(TacticsRole a, TacticsRole b) => a.value == b.value;

        public static bool operator !=(TacticsRole a, TacticsRole b) => a.value != b.value;

        public readonly bool Equals(TacticsRole other) => value == other.value;

        public override readonly bool Equals(object? obj) => obj is TacticsRole other && Equals(other);

        public override readonly int GetHashCode() => value.GetHashCode();
    }

    public sealed class FormationPosData
    {
        public int[] pos = [0, 0];
        public List<FormationData.PlayerRoles> defaultInstructions = [];

        public FormationPosData() { }

        public FormationPosData(int x, int y) => pos = [x, y];
    }

    public sealed class FormationPosDataList
    {
        public List<FormationPosData> PosDataList;

        public FormationPosDataList() => PosDataList = [];

        public FormationPosDataList(List<FormationPosData> list) => PosDataList = list;
    }

    public sealed class FormationPositionGrid(int[,] formationPosGrid)
    {
        public int[,] posGrid = formationPosGrid;
    }
}
