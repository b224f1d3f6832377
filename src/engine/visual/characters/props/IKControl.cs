/*
 * Switches a character's look and arm solvers in the late update, according to his role.
 * SetupIKController must run first, since OnLateUpdate leaves at once while LookIK is null. A
 * linesman's look and arm follow isFlagging, a referee looks with a fixed weight, and for others
 * the state of the player given to SetPlayerReference decides.
 */
using Assets.Character;
using ME;

namespace VisualEngine;

/// <summary>Decides when a character looks at the ball, and holds a linesman's flag hand at his side.</summary>
public sealed class IKControl : Component
{
    public enum LimbIKComponent { RIGHT_ARM, LEFT_ARM, RIGHT_LEG, LEFT_LEG }

    public enum IKLookTarget { BALL, REFEREE, MARKER, CELEBRATOR, CROWD }

    public enum SavingHand { LEFT, RIGHT, BOTH }

    private const float BALL_IK_DIST = 15, FastestTimeScale = 1.1f, LookWeight = 0.8f;

    public bool onBall, isGoalkeeper, isLinesman, isReferee, isFlagging;
    public SavingHand handToUse = SavingHand.BOTH;

    /// <summary>
    /// Indexed by LimbIKComponent; only RIGHT_ARM is filled.
    /// </summary>
    private readonly LimbSolver?[] limbIKs = new LimbSolver?[4];
    private bool setupComplete, isFlagHandLocked;
    private cPlayer? currentPlayer;
    private SeController seController = null!;
    private SceneObject? flagHandLockTarget;

    public LookSolver? LookIK { get; private set; }
    public IKLookTarget lookTarget { get; private set; }
    public bool isLookingAtBall { get; private set; } = true;

    public void SetupIKController(SceneObject playerAnimObject, BoneReferences boneReferences)
    {
        seController = SeController.instance;
        LookIK = playerAnimObject.Get<LookSolver>()!;
        (LookIK.Target, LookIK.Enabled) = (seController.ballLookTarget, true);
        limbIKs[(int)LimbIKComponent.RIGHT_ARM] = playerAnimObject.Get<LimbSolver>();
        flagHandLockTarget = boneReferences.RightShoulder.Find("RightHandLinesman");
        setupComplete = true;
    }

    public void SetLookTarget(IKLookTarget targetType, SceneObject newLookTarget)
    {
        // Only the type is compared, so a new object for the current type is not taken over. The
        // field starts as BALL, which agrees with the target given at setup.
        if (targetType == lookTarget)
            return;
        lookTarget = targetType;
        LookIK?.Target = newLookTarget;
    }

    public void SetPlayerReference(cPlayer player) => currentPlayer = player;

    protected override void OnLateUpdate()
    {
        // Leaving here changes nothing: the solvers keep the state and weight of the last frame
        // that got through. A distance of exactly 15 is already too far.
        if (LookIK == null || seController.timeScale > FastestTimeScale
            || Vector3.Distance(seController.ball.Position, Object.Position) >= BALL_IK_DIST)
            return;
        if (isLinesman)
            GuideLinesman(LookIK, limbIKs[(int)LimbIKComponent.RIGHT_ARM]!);
        else if (isReferee)
            (LookIK.Enabled, LookIK.Weight) = (true, LookWeight);
        else
            GuidePlayer(LookIK);
    }

    private void GuideLinesman(LookSolver look, LimbSolver arm)
    {
        if (isFlagging)
        {
            // Clearing the lock makes the arm take its target again in the first guided frame
            // after the signal.
            look.Enabled = arm.Enabled = isFlagHandLocked = false;
            return;
        }
        (look.Enabled, look.Weight) = (true, 1);
        if (!isFlagHandLocked && setupComplete)
            (arm.Target, arm.Enabled, isFlagHandLocked) = (flagHandLockTarget, true, true);
    }

    private void GuidePlayer(LookSolver look)
    {
        // Read from the solver's real target, and before the player test, so that it is up to date
        // even without a player.
        isLookingAtBall = look.Target == seController.ballLookTarget;
        if (currentPlayer is not { } player)
            return;
        bool isBusy = player.isHoldingBall || player.isUpset || player.isSentOff || player.isClapping || player.isCloseToBall
            || player.isIKOff || player.isSliding || player.celebrationRole == CelebrateRole.SCORER;
        // A goalkeeper may look at other targets, but not at the ball.
        look.Enabled = !onBall && !(isGoalkeeper && isLookingAtBall) && !isBusy && seController.IsValidPlayerLookState();
        look.Weight = look.Enabled ? LookWeight : 0;
    }
}
