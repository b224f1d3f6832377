using Assets.Character;

namespace ME;

/// <summary>One man of a squad as a figure in a cutscene.</summary>
public class CutscenePlayer
{
    public CutscenePlayer() { }

    public CutscenePlayer(PlayerData playerData, TeamID teamID) => (PlayerData, TeamID) = (playerData, teamID);

    public PlayerModelCutscene? PlayerModel { get; private set; }
    public PlayerData PlayerData { get; set; } = null!;
    public TeamID TeamID { get; set; }

    private CharacterData.Type Kind => TeamID == TeamID.HOME ? CharacterData.Type.HOME_PLAYER : CharacterData.Type.AWAY_PLAYER;

    public virtual void CreateCutsceneModel(SceneObject parent)
    {
        PlayerModel = PlayerModelController.Instance!.GenerateCutsceneModel(PlayerData, Kind);
        PlayerModel.Object.SetParent(parent, keepWorldPlace: true);
    }

    public void PopulatePlayerModel(SceneObject figure) =>
        PlayerModelController.Instance!.PopulatePlayerModel(figure, PlayerData, Kind);

    public void PopulateRefereeModel(SceneObject figure) =>
        PlayerModelController.PopulatePlayerModel(figure, PlayerModelController.Instance!.RefereeGenerationData());
}
