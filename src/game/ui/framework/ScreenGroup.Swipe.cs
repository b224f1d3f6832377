namespace Zavo;

/// <summary>Dragging from page to page, for groups whose pages lie side by side.</summary>
public sealed partial class ScreenGroup
{
    private const float WorldPerUnit = 0.01037037f, ReferenceWidth = 1920;

    /// <summary>How much of the width must be dragged, in percent, to turn the page.</summary>
    private const float TurnsAt = 20;

    private Vector2 firstMousePosition, lastMousePosition;
    private bool inputDetected, holdsInput;
    private float totalOffset;

    /// <summary>Positive towards the page before.</summary>
    public float percentNextScreen { get; private set; }

    public CurrentSwipeDirection currentSwipeDirection { get; private set; }

    public bool CanSwipe() => ModalController.Instance.ModalCount == 0 && TacticsScreen.playerDragged == null;

    protected override void OnUpdate()
    {
        if (IsTabs)
            return;
        if (!CanSwipe())
        {
            if (inputDetected)
                GiveUp();
            return;
        }
        if (!inputDetected && Input.WasPressed(0))
        {
            inputDetected = true;
            firstMousePosition = lastMousePosition = PointerOnCanvas();
        }
        if (!inputDetected)
            return;
        FollowPointer();
        if (Input.WasReleased(0))
            Release();
    }

    private static Vector2 PointerOnCanvas() => Input.PointerPosition / InterfaceHost.Scale;

    private void FollowPointer()
    {
        Vector2 way = PointerOnCanvas() - firstMousePosition;
        if (way.Length() <= 0.00001f)
            return;
        if (SwipeDirection == UIConstants.ScreenGroupSwipeDirection.Vertical && !UIController.Instance.CutScenePlaying)
            Drag();
        way = Vector2.Normalize(way);
        if (way.Y != 0 && MathF.Abs(way.X) < 0.5f)
            currentSwipeDirection = CurrentSwipeDirection.Vertical;
        if (way.X == 0 || MathF.Abs(way.Y) >= 0.5f)
            return;
        currentSwipeDirection = CurrentSwipeDirection.Horizontal;
        if (SwipeDirection == UIConstants.ScreenGroupSwipeDirection.Horizontal && !UIController.Instance.CutScenePlaying)
            Drag();
    }

    private void Drag()
    {
        HoldInput(true);
        Vector2 now = PointerOnCanvas();
        Vector2 moved = (lastMousePosition - now) * WorldPerUnit;
        float across = lastMousePosition.X - now.X;
        lastMousePosition = now;
        if (SwipeDirection == UIConstants.ScreenGroupSwipeDirection.Vertical)
        {
            UIController.Instance.CameraAnchor.LocalPosition -= new Vector3(0, moved.Y, 0);
            return;
        }
        totalOffset += across;
        UIController.Instance.CameraAnchor.LocalPosition += new Vector3(moved.X, 0, 0);
        percentNextScreen = totalOffset / ReferenceWidth * -100;
    }

    /// <summary>What lies under the pointer must not take a drag for a press.</summary>
    private void HoldInput(bool hold)
    {
        if (holdsInput == hold)
            return;
        holdsInput = hold;
        if (hold || !UIController.Instance.CutScenePlaying)
            SceneController.Instance.SetEventsEnabled(!hold);
    }

    private void Release()
    {
        inputDetected = false;
        HoldInput(false);
        totalOffset = 0;
        int step = percentNextScreen > TurnsAt ? -1 : percentNextScreen <= -TurnsAt ? 1 : 0;
        if (step == 0)
            return;
        View(ScreenOrder[Math.Clamp(currentViewedScreenIndex + step, 0, ScreenOrder.Count - 1)]);
        UIController.CurrentScreen = CurrentViewed;
        ZavoController.Instance.Events.Emit(new NavbarScreenSwipe(currentViewedScreenIndex, ScreenGroupID));
        percentNextScreen = 0;
    }

    private void GiveUp()
    {
        inputDetected = false;
        HoldInput(false);
        CurrentViewed = ScreenOrder[currentViewedScreenIndex];
        UIController.CurrentScreen = CurrentViewed;
        (totalOffset, percentNextScreen) = (0, 0);
    }

    private void ForgetPointer()
    {
        firstMousePosition = lastMousePosition = Vector2.Zero;
        inputDetected = false;
        HoldInput(false);
    }
}
