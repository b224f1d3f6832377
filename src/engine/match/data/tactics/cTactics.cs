namespace ME.Data;

/// <summary>A side's tactics at one moment: who stands in which slot, and the instructions.</summary>
public sealed partial class cTactics
{
    public const int lineupLength = 16;

    public static readonly IReadOnlyList<string> InstructionNames =
    [
        "Width", "Mentality", "Tempo", "Creativity", "Passing Style", "Attacking Style", "Forwards", "Wingers", "Midfielders",
        "Pressing", "Tackling", "Back Line", "Captain", "Pen Taker", "Left FK Taker", "Right FK Taker", "Left Corner Taker",
        "Right Corner Taker",
    ];

    public Instructions inst = null!;

    /// <summary>The game keeps a card id by slot here; the engine keeps a slot by player (index = match number - 1).</summary>
    public int[] lineUp = new int[lineupLength];

    public float time;
    public bool pending;
    public bool ready;

    public cTactics() { }

    public cTactics(bool cleanCopy) => inst = new Instructions();

    public cTactics(float time, Instructions inst, int[]? lineUp, bool pending)
    {
        this.time = time;
        this.inst = inst;
        this.lineUp = lineUp ?? new int[lineupLength];
        this.pending = pending;
    }

    public string LineupToDisp() => string.Concat(lineUp.Select(entry => $"{entry}|"));
}
