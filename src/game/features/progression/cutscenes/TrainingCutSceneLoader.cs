/*
 * Loads the drill stage and starts it with the stored card, which PopulateSceneAndCard must set
 * before the load ends.
 */
namespace Zavo;

public sealed class TrainingCutSceneLoader : Component
{
    private CardConstants.TrainingCardID trainingCardID;

    public void PopulateSceneAndCard(CardConstants.TrainingCardID trainingID) => trainingCardID = trainingID;

    public async void Load()
    {
        // This component can be destroyed during the wait, so IsAlive is tested after it.
        if (await Resources.LoadAsync<SceneObject>(FacilityCutscenes.Drill) is not { } made || !IsAlive)
            return;

        Object.AddChild(made).Get<TrainingCutScene>()!.InitialiseScene(trainingCardID);
        made.Name = "TrainingCutScene";
    }
}
