namespace ME;

/// <summary>Why a decision went as it did. Nothing of it is kept or made unless a tool asks for it.</summary>
public partial class cDecisionData
{
    [OutlivesMatch] public static bool Explains;

    public readonly List<cDecisionLine> decisionLines = [];

    /// <summary>The decision that is being scored, or none.</summary>
    internal static cDecisionData? Current { get; private set; }

    internal static cDecisionData? Begin(cDecisionResult result)
    {
        result.decisionData = Current = Explains ? new cDecisionData() : null;
        cPlayerSpecificDecisionData.Current = Current?.self;
        return Current;
    }

    internal static void Forget() => (Current, cPlayerSpecificDecisionData.Current) = (null, null);

    /// <summary>What is found out from here on is about this player.</summary>
    internal void Consider(cPlayer player, v3d from)
    {
        cPlayerSpecificDecisionData.Current = new() { player = player, kickerPosition = from };
        players.Add(cPlayerSpecificDecisionData.Current);
    }

    /// <summary>What is found out until its end is told is about this place.</summary>
    internal void ConsiderSpaceBall(v3d from, cPlayer receiver, v3d target)
    {
        spaceBallData ??= new cSpaceBallData();
        cPlayerSpecificDecisionData.Current = new()
        {
            player = receiver, kickerPosition = from, targetPosition = target,
            runOffsetData = new cSpaceBallRunOffsetData(target - receiver.startPosition)
            {
                startPos = receiver.startPosition, endPos = target,
            },
        };
        spaceBallData.playerData.Add(cPlayerSpecificDecisionData.Current);
    }

    internal void EndSpaceBall(float score, cSpaceBallResult? found)
    {
        cPlayerSpecificDecisionData considered = spaceBallData!.playerData[^1];
        considered.alongGround = found?.alongGround ?? true;
        cSpaceBallRunOffsetData run = considered.runOffsetData!;
        (run.valid, run.score, run.spaceBallResult) = (found != null, score, found);
        cPlayerSpecificDecisionData.Current = self;
    }

    internal void MarkBest(cPlayer? receiver, cSpaceBallResult? spaceBall = null)
    {
        foreach (cPlayerSpecificDecisionData considered in players)
            considered.isBestScore = considered.player == receiver;
        foreach (cPlayerSpecificDecisionData considered in spaceBallData?.playerData ?? [])
            considered.isBestScore = spaceBall != null && considered.runOffsetData!.spaceBallResult == spaceBall;
    }
}
