using Engine.Tests.Scene;
using Platform;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo.Tests;

public class GameStaticsTests
{
    [Fact]
    public void No_static_field_keeps_anything_of_the_menus_or_of_a_match_host() =>
        StaticFields.AssertNothingStays(typeof(GameStatics).Assembly, PlayAndReset);

    private static void PlayAndReset()
    {
        using (var session = new Session())
            session.Play();
        using (var host = new HostTests())
            host.Whoever_leaves_by_his_own_wish_loses_at_once(othersGoals: 0, countedGoals: 3);
        GameLoop.Reset();
        GameStatics.Reset();
    }

    private sealed class Session : PlayingTest
    {
        public void Play()
        {
            foreach (Screen screen in (Screen[])[Screen.Landing, Screen.Tactics, Screen.Squad, Screen.Facilities])
            {
                BeMainThread();
                UIController.Instance.ChangeScreen(screen);
                Step(5);
            }
            Do(new CreateClub(isOver18: true, gdprAccepted: true, null));
        }
    }
}
