using static Zavo.CardConstants;

namespace Zavo;

public sealed partial class AddressablesController
{
    /// <summary>A card that the user owns. Without a player the card is blank.</summary>
    public Task<SceneObject?> CreatePlayerOwnedCard(Player? player, CardSize cardSize, SceneObject container,
        Action? onClick = null, bool showsAction = true) =>
        player == null || player.PlayerID == -1 || player.PlayerData.PlayerDataID == -1
            ? CreateBlankPlayerCard(cardSize, PlayerCardType.Silver, container)
            : CreateCard(player.PlayerData, cardSize, container, onClick, card =>
            {
                if (!showsAction)
                    card.DisableActionImage();
                card.InitPlayerCard(player);
            });

    public Task<SceneObject?> CreatePlayerCard(
        PlayerData? playerData, CardSize cardSize, SceneObject container, bool overrideQuality = false, Action? onClick = null) =>
        playerData == null || playerData.PlayerID == -1 || playerData.PlayerDataID == -1
            ? CreateBlankPlayerCard(cardSize, PlayerCardType.Silver, container)
            : CreateCard(playerData, cardSize, container, onClick, card =>
            {
                card.OverrideQuality = overrideQuality;
                card.InitPlayerCard(playerData);
            });

    public async Task<SceneObject?> CreateBlankPlayerCard(CardSize cardSize, PlayerCardType cardType, SceneObject container)
    {
        if (await InstantiatePlayerCard(cardSize, container) is not { } made)
            return null;
        made.Name = "PlayerCard";
        PlayerCardBase card = made.Get<PlayerCardBase>()!;
        card.SetPlayerCardImage(cardType);
        card.InitBlankCard();
        return made;
    }

    /// <summary>For the tactics page the card stays hidden until it has its place.</summary>
    public async Task<SceneObject?> CreateTacticsCard(SceneObject container, CardSize cardSize)
    {
        if (cardSize is not (CardSize.SmallTactics or CardSize.MatchTactics))
            throw new ArgumentException($"cardSize param is wrong '{cardSize}'");
        SceneObject? made = await InstantiatePlayerCard(cardSize, container);
        made?.SetActive(cardSize == CardSize.MatchTactics);
        return made;
    }

    private async Task<SceneObject?> CreateCard(
        PlayerData player, CardSize cardSize, SceneObject container, Action? onClick, Action<PlayerCardBase> initialise)
    {
        if (cardSize is CardSize.Large or CardSize.LargeWorldClass)
            cardSize = GetCardSize((PlayerCardType)player.CardType);
        if (await InstantiatePlayerCard(cardSize, container) is not { } made)
            return null;
        made.Name = $"Player{player.PlayerID}";
        initialise(made.Get<PlayerCardBase>()!);
        if (made is Widget widget)
            widget.Clicked = onClick;
        return made;
    }

    /// <summary>Nothing when the page that asked has gone meanwhile.</summary>
    private async Task<SceneObject?> InstantiatePlayerCard(CardSize cardSize, SceneObject container)
    {
        string key = $"{cardSize}PlayerCard";
        if ((await TemplateHandles.OperationHandleCheck(key)).Result is not { } template)
            return null;
        SceneObject? made = await template.Make();
        if (made == null || !container.IsAlive)
        {
            TemplateHandles.OnAssetDestroyed(key);
            return null;
        }
        container.AddChild(made);
        GiveBackWith(made);
        return made;
    }

    private void GiveBackWith(SceneObject made)
    {
        if (made.Get<PlayerCardBase>() is { } card)
            card.Destroyed += TemplateHandles.OnAssetDestroyed;
        if (made.Get<TacticsPlayer>() is { } slot)
            slot.Destroyed += TemplateHandles.OnAssetDestroyed;
        if (made.Get<TacticsMatchPlayer>() is { } player)
            player.Destroyed += TemplateHandles.OnAssetDestroyed;
    }
}
