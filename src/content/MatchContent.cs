using Platform;
using VisualEngine;

namespace Content;

/// <summary>Everything that is modelled for a match, by the names under which the engine asks for it.</summary>
public static class MatchContent
{
    public static void Register()
    {
        Characters.Register();
        Broadcast.Register();
        MatchObjects.Register();
        StadiumGround.Register();
        AbilityEffects.Register();
        MovementLibrary.Register();
        Resources.Register(QueryWeightSettings.ResourceName, static () => new QueryWeightSettings(new(1, 1, 1, 1, 1, 0, 1)));
    }
}
