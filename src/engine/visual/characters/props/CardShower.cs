namespace Assets.Character;

/// <summary>Shows the referee's card through the middle of the movement in which he draws it.</summary>
public sealed class CardShower(SceneObject refereeCardObject)
{
    private const float DrawnAt = 0.2f, PutAwayAt = 0.8f;

    public bool cardShown { get; private set; }

    /// <param name="progress">How far the movement is, 0 to 1.</param>
    public void OnStateUpdate(float progress)
    {
        if (progress > DrawnAt && !cardShown)
            refereeCardObject.SetActive(cardShown = true);
        if (progress > PutAwayAt && cardShown)
            refereeCardObject.SetActive(cardShown = false);
    }
}
