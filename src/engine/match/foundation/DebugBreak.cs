namespace ME;

/// <summary>Places for a developer's breakpoint.</summary>
public static class DebugBreak
{
    public static bool BreakFlag = true;

    public static void Breaky() => BreakFlag = false;

    public static void TagBreaky() => BreakFlag = false;

    public static void CheckNaN(float num) { }
}
