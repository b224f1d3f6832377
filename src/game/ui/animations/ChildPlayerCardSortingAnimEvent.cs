namespace Zavo;

/// <summary>Lets a clip find the player's card below its object, and lift it above the rest.</summary>
public sealed class ChildPlayerCardSortingAnimEvent : Component
{
    private SceneObject? playerCard;

    public void ChangeNameAndPlayExpBar()
    {
        playerCard = Object.Children.FirstOrDefault();
        if (playerCard != null)
            playerCard.Name = "PlayerCard";
    }

    public void OverrideCanvasSorting(int val) =>
        Object.Children.FirstOrDefault()?.Get<PlayerCardBase>()?.OverrideCanvasSorting(val);
}
