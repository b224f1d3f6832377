using Assets.Character;
using static ME.engineStates;
using static ME.SeController.SkipReason;

namespace ME;

/// <summary>What the officials do, for as long as it is shown: a card, a raised flag, the physio on the pitch.</summary>
internal sealed class OfficialsWatch(SeController scene)
{
    private const int FlagsOffside = 1;

    private static cMatch Match => cMatch.instance;

    public void Follow()
    {
        FollowReferee();
        FollowLinesmen();
        FollowPhysio();
    }

    private void FollowReferee()
    {
        bool isActing = Match.referee.refState != 0
            || Match.engineStateVal is YELLOW_CARD or RED_CARD or CARD_DECISION or SECOND_YELLOW_CARD;
        if (!isActing && SeController.refereeActionStarted)
            scene.ShouldHideSkipButton(REFEREE);
        SeController.refereeActionStarted = isActing;
    }

    private void FollowLinesmen()
    {
        for (int i = 0; i < scene.lastLinesmenStates.Length; i++)
        {
            cLinesman linesman = Match.linesmen[i];
            if (linesman.lineState == FlagsOffside && scene.lastLinesmenStates[i] != FlagsOffside)
                MEEventHelpers.AddLinesmanOffsideMEEvent(Match.time, linesman.m_Pointer);
            scene.lastLinesmenStates[i] = linesman.lineState;
        }
    }

    private void FollowPhysio()
    {
        bool isNeeded = Match.physio.physioState != 0;
        if (isNeeded != scene.physioVisible)
            scene.PlayerObjectBridge.SetPlayerActive?.Invoke(CharacterData.Type.PHYSIO, isNeeded);
        scene.physioVisible = isNeeded;
        if (isNeeded)
            scene.ShouldShowSkipButton(PHYSIO, 0);
        else
            scene.ShouldHideSkipButton(PHYSIO);
    }
}
