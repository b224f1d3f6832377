namespace ME;

/// <summary>Checks that the simulation makes on its own data. They never change how a match goes.</summary>
public partial class cDebugMatch
{
    public bool breakFlag = true;

    public static void breaky()
    {
        if (SeController.instance?.debugMatch is { } debug)
            debug.breakFlag = false;
    }

    public static void tagBreaky() => breaky();

    /// <summary>Reports that a player weighs the option whose name a developer has given to the match.</summary>
    public static void breakAt(string option, int number = -1)
    {
        string awaited = cMatch.instance.debugSelectedAction;
        if (awaited.Length > 0 && awaited == (number < 0 ? option : $"{option} {number}"))
            breaky();
    }

    public static void checkEsi(ESI? esi, string key, string comment) { }

    public static void checkNaNReport(float value, string message)
    {
        if (float.IsNaN(value))
            breaky();
    }

    public static void checkNaN(float value) { }

    public static void fixNaN(ref float value, float replacement) { }

    public static void checkOnPitch(v2d position, float tolerance) { }

    public static void checkOnPitch(v3d position, float tolerance) { }
}
