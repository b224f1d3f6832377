namespace ME;

/// <summary>What the developers' pointer tools note on a person. The simulation reads none of it.</summary>
public partial class cPerson
{
    /// <summary>3 for the tagged player.</summary>
    [WhenShown] public int debugRotFlags;

    /// <summary>Reports that the tagged person is about to be moved.</summary>
    public void debugTag()
    {
        if (debugRotFlags > 0)
            cDebugMatch.tagBreaky();
    }

    [WhenShown] public bool debugPositionHack;
    [WhenShown] public v3d debugPositionHackPos, debugPrevPositionHackPos;
}
