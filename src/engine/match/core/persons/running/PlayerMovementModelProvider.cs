namespace ME;

/// <summary>The movement model of the match; a scene may put in its own.</summary>
public static class PlayerMovementModelProvider
{
    private static PlayerMovementModel model = new();

    public static PlayerMovementModel GetModel() => model;

    public static void SetModel(PlayerMovementModel value) => model = value;
}
