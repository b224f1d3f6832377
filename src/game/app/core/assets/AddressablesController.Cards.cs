/*
 * Holds the card-building half of the controller, four methods that take a size or card type and
 * the container for the card. None builds one: each throws NotImplementedException at the call
 * itself, so a caller gets no task to await.
 */
namespace Zavo;

public sealed partial class AddressablesController
{
    public Task<SceneObject> CreatePlayerOwnedCard(
        Player? player, CardConstants.CardSize cardSize, SceneObject container, Action? onClick = null) =>
        throw new NotImplementedException();

    public Task<SceneObject> CreatePlayerCard(
        PlayerData? playerData, CardConstants.CardSize cardSize, SceneObject container, bool overrideQuality = false,
        Action? onClick = null) =>
        throw new NotImplementedException();

    public Task<SceneObject> CreateBlankPlayerCard(CardConstants.CardSize cardSize, CardConstants.PlayerCardType cardType, SceneObject container) =>
        throw new NotImplementedException();

    public Task<SceneObject> CreateTacticsCard(SceneObject container, CardConstants.CardSize cardSize) =>
        throw new NotImplementedException();
}
