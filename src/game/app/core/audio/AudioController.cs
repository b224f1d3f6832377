namespace Zavo;

/// <summary>The music of the menus and the sounds of buttons and packs.</summary>
public sealed partial class AudioController : Component
{
    public enum SoundToPlay { MENU_BACKGROUND, MATCH_BACKGROUND, LOADING_PAGE }

    public enum SoundEffect
    {
        PACK_OPENING, PACK_OPENING_WHOOSH, PLAYER_UPGRADE_CARD, PLAYER_UPGRADE_STAT, PACK_SLOT_APPEAR, PACK_SLOT_FILL,
        PACK_RECEIEVE_CARD, PACK_RECEIEVE_COINS, PACK_RECEIEVE_CASH, PACK_SUMMARY, PLAYER_CARD_FLIP, PLAYER_CARD_UPGRADE_READY,
        METAL_HIT_0, FIREWORKS, SHIELD_FALLING, CROWD_CHEER,
    }

    public static AudioController Instance { get; private set; } = null!;

    public void LoadBackgroundMusic(SoundToPlay what) => throw new NotImplementedException();

    public void PlaySFX(SoundEffect effect) => throw new NotImplementedException();

    public void PlayButtonOnclick() => throw new NotImplementedException();

    public void PlayDropDownCLick() => throw new NotImplementedException();

    public void PlayTacticsPlayerDrop() => throw new NotImplementedException();

    public void PlayModalShow() => throw new NotImplementedException();

    public void PlaySideBarSwipe() => throw new NotImplementedException();

    public void ChangeStateForAdvert(bool adShowing) => throw new NotImplementedException();

    public void changeVolume(bool on) => throw new NotImplementedException();
}
