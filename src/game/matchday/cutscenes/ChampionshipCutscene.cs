namespace Zavo;

/// <summary>The user's club lifts the cup of the division that it has won.</summary>
public sealed class ChampionshipCutscene : PostMatchCutscene
{
    private const int CupsRoot = 4, CaptionsRoot = 11, FirstTrophy = 2;
    private const float FixedStepSeconds = 0.02f;

    public bool useTestDiv { get; init; }

    /// <summary>1 for the lowest division's cup.</summary>
    public int divNumber { get; set; }

    /// <summary>The first two tracks are common to all cups.</summary>
    public static void ChooseTrophy(IReadOnlyList<SequenceTrack> tracks, int divNumber)
    {
        for (int index = FirstTrophy; index < tracks.Count; index++)
            tracks[index].Muted = index != divNumber + 1;
    }

    protected override void InitReferences()
    {
        base.InitReferences();
        director.Time = FixedStepSeconds;
        ZavoAccount account = ZavoController.Zavoaccount;
        // The champions of the highest division stay where they are.
        if (!useTestDiv)
            divNumber = account.PreviousDivision?.DivisionID + 1 ?? account.Division.DivisionID;
        IReadOnlyList<SequenceTrack> roots = director.Sequence!.RootTracks;
        ChooseTrophy(roots[CupsRoot].Children[0].Children, divNumber);
        ChooseTrophy(roots[CaptionsRoot].Children, divNumber);
    }

    protected override void AssignPlayerModels()
    {
        Dress(losingPlayers, OpponentsSide, first: 1);
        Dress(winningPlayers, UserSide, first: 1);
        Dress(winningBench, UserSide, first: Eleven);
        MatchStadiumDelegates.SetCrowdCheering!(UserSide);
    }

    protected override void OnAnimationPlay(SequenceDirector played)
    {
        base.OnAnimationPlay(played);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.CROWD_CHEER);
    }
}
