/*
 * Plays the hero's duck and counterblow. Begin sets firstQtePart, by which Answer tells the two
 * right swipes apart: the first starts Duck, which clears the flag and then asks for a second
 * direction, and the next goes to Succeed. Succeed strikes and starts two timed routines, one for
 * the kill and one for the way back. A missed second swipe comes in as OnKillQteFailedPartTwo and
 * takes the same way back through GoBack.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.PlayerFightLogic;
using static Wyrmbinder.PlayerFightLogic.PlayerAttackTypes;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of an <see cref="EternalQteLogic"/>. His blow should land after 0.28 seconds at the left knight, 0.35 at the right.
/// </summary>
public sealed class PlayerEternalQteLogic : PlayerKillQteLogic
{
    /// <summary>
    /// For the second swipe, and opposite to the sides EternalQteLogic asks for first. The draw in
    /// Duck counts on three entries in each.
    /// </summary>
    static readonly PlayerAttackTypes[] atTheLeft = [leftToDown, leftToRight, leftToUp], atTheRight = [rightToDown, rightToLeft, rightToUp];

    public MoveData playerLeftDuckData = null!, playerLeftAttackData = null!, playerLeftReturnData = null!;
    public MoveData playerRightDuckData = null!, playerRightAttackData = null!, playerRightReturnData = null!;

    /// <summary>Where the duel is filmed from, which the camera goes back to.</summary>
    public SceneObject? fightCameraSource, fightCameraTarget;
    public float fightCameraSkew;

    bool firstQtePart, isDucking;

    /// <summary>
    /// Until Duck sets a new request, CurrentQteRequest still holds the first direction, so swipes
    /// are not taken in between.
    /// </summary>
    protected override bool TakesSwipes => !isDucking;

    protected override void Begin()
    {
        Log.Info("enable eternal qte logic");
        (firstQtePart, isDucking) = (true, false);
        StepTo(Place, seconds: IsLeft ? 0.5f : 0.2f);
    }

    protected override void Answer()
    {
        UIRoot.Instance.HideSwipeArrow();
        // Sent before Duck starts, because Duck clears the flag that chooses the message.
        Owner.Send(firstQtePart ? Messages.OnPlayerCorrectQte : Messages.OnPlayerCorrectQteTwo, required: true);
        if (firstQtePart) Start(Duck());
        else Succeed();
    }

    IEnumerator<Wait> Duck()
    {
        (firstQtePart, isDucking) = (false, true);
        // Each ramp begins at the factor where the one before it ends: up to 0.95, held there,
        // then down to 0.06. Their 0.05, 0.3 and 0.1 seconds make 0.45, so time is slow again just
        // before the arrow shows at 0.5.
        Unslowed.Ramp(0.05f, 0.075f, 0.95f);
        Unslowed.Ramp(0.3f, 0.95f, 0.95f);
        Unslowed.Ramp(0.1f, 0.95f, 0.06f);
        Fighter.Perform(IsLeft ? playerLeftDuckData : playerRightDuckData);
        yield return Unslowed.Seconds(0.5f);

        isDucking = false;
        Battle.CurrentQteRequest = (IsLeft ? atTheLeft : atTheRight)[Chance.Range(0, 3)];
        Log.Info("show arrows second");
        UIRoot.Instance.ShowSwipeArrow(Battle.CurrentQteRequest);
    }

    protected override void Succeed()
    {
        Praise();
        Unslowed.RunOn(seconds: 0);
        Strike(IsLeft ? playerLeftAttackData : playerRightAttackData);
        Sounds.PlaySoundDelayed("hard_strike", 0.3f);
        Sounds.PlaySoundDelayed("hit_shield", 0.3f);
        Start(KillAfter(IsLeft ? 0.28f : 0.35f, up: 1.25f));
        // About half a second after the kill: 0.28 against 0.79 at the left, 0.35 against 0.84 at
        // the right.
        Start(GoBackAfter(IsLeft ? 0.79f : 0.84f));
    }

    IEnumerator<Wait> GoBackAfter(float seconds)
    {
        yield return Unslowed.Seconds(seconds);
        Log.Info("return to camera");
        GoBack(EasingTypes.SmoothDamp, IsLeft ? 0.4f : 0.3f);
    }

    void OnKillQteFailedPartTwo()
    {
        Log.Info("kill failed two");
        Fighter.Perform(IsLeft ? playerLeftReturnData : playerRightReturnData);
        GoBack(EasingTypes.EaseOutQuad, 0.5f);
    }

    void GoBack(EasingTypes camerasWay, float camerasSeconds)
    {
        StepTo(Battle.firstPlayerPos, seconds: 0.3f);
        // Without both camera places only the hero goes back.
        if (fightCameraSource != null && fightCameraTarget != null)
            Need<KillQteCamera>().OnSetToGameplayCamera(fightCameraSource, fightCameraTarget, camerasWay, camerasSeconds, fightCameraSkew);
    }
}
