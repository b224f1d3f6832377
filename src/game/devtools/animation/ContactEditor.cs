using VisualEngine.StandalonePlayer;

namespace Zavo;

/// <summary>Shows a recorded clip at its contact or at any other moment, and measures where the ball is then.</summary>
public sealed class ContactEditor : Component
{
    public ClipAnimator? playerAnimator;
    public PlayerAnimationData.ClipData? clipData;

    /// <summary>The ball, for example.</summary>
    public SceneObject? contactObject;

    /// <summary>Shows the recorded height.</summary>
    public SceneObject? yOffsetVisual;

    /// <summary>Leaves the figure's pose as it is.</summary>
    public bool blend;
    public bool isPreview;

    public void UpdateContact()
    {
        if (isPreview || playerAnimator == null || clipData is not { contactPoint: { } contact } record)
            return;
        if (!blend)
            playerAnimator.Play(contact.contactTime);
        SceneObject player = playerAnimator.Object;
        Place(player, record, contact.contactTime);
        if (contactObject == null)
            return;
        Vector3 offset = contactObject.Position - player.Position with { Y = 0 };
        contact.contactPos = new VESP_Vector3 { x = Rounded(offset.X), y = Rounded(offset.Y), z = Rounded(offset.Z) };
        contactObject.Position = contact.contactPos.ToVector3() + player.Position with { Y = 0 };
        contactObject.Rotation = Rotations.FromEulerDegrees(contact.contactRot.ToVector3());
    }

    public void UpdatePreview()
    {
        if (!isPreview || playerAnimator == null || clipData is not { } record)
            return;
        playerAnimator.Play(record.previewTime);
        yOffsetVisual?.LocalPosition = record.position.GetVector3(record.previewTime);
        Place(playerAnimator.Object, record, record.previewTime);
    }

    protected override void OnStart() => playerAnimator?.speed = 0;

    private static void Place(SceneObject player, PlayerAnimationData.ClipData record, float time)
    {
        player.LocalPosition = record.position.GetVector3(time) with { Y = 0 };
        player.LocalEulerDegrees = record.rotation.GetVector3(time);
    }

    private static float Rounded(float metres) => MathF.Round(metres, 4);
}
