namespace ME;

/// <summary>What both panels of switches have, the match scene's and the developers' own.</summary>
public static class MatchRows
{
    public static readonly string[] SpotChoices =
        ["Corners", "Free kicks", "Throw Ins", "Goal Kicks", "Give Away", "Keeper Kicks"];

    private static readonly string[] foulChoices = ["Auto", "No Fouls", "Warning1", "Warning2", "Yellow", "Red"];

    public static void FreeCamera(this DebugRows rows)
    {
        if (MatchCameraController.instance is not { } cameras)
            return;
        cPlaces places = cSoccerEngine.instance!.places;
        rows.EditableSlider("Debug Cam X", ref cameras.debugCamPosition.vx, places.bottomCorner[0].vx, places.bottomCorner[1].vx);
        rows.EditableSlider("Debug Cam Y", ref cameras.debugCamPosition.vy, places.topCorner[0].vy, places.bottomCorner[0].vy);
        rows.EditableSlider("Debug Cam Rotation", ref cameras.debugCamRotation, -180, 180);
    }

    public static void Fouls(this DebugRows rows, int[] fouls, ref int injuries)
    {
        rows.EditableDropdown("home fouls", foulChoices, ref fouls[0]);
        rows.EditableDropdown("away fouls", foulChoices, ref fouls[1]);
        rows.EditableDropdown("injuries", ["Auto", "None", "Lots"], ref injuries);
    }

    public static void StatesOf(this DebugRows rows, cMatch match)
    {
        rows.WatchVar("Engine States");
        rows.WatchVar("Prev : ", Name(match.prevEngineState));
        rows.WatchVar("Curr : ", Name(match.engineStateVal));
        rows.WatchVar("Next : ", Name(match.nextEngineStateVal));
        rows.WatchVar("");
        rows.WatchVar("Match Actions");
        rows.WatchVar("Prev : ", (int)match.prevAction);
        rows.WatchVar("Curr : ", (int)match.action);
        rows.WatchVar("");
        rows.WatchVarMultiline("Curr ESI : ", DebugRows.Tell(match.engineStateInfo));
        rows.WatchVar("");
        rows.WatchVarMultiline("Next ESI : ", DebugRows.Tell(match.nextEngineStateInfo));
        rows.WatchVar("");
        rows.WatchVarMultiline("Prev ESI : ", DebugRows.Tell(match.prevEngineStateInfo));

        static string Name(int state) => $"{engineStates.GetConstantName(state)}, {state}";
    }
}
