using System.Numerics;
using Engine;

namespace Wyrmbinder;

// How he comes and goes, and what the spot's own camera shows meanwhile.
public sealed partial class FishingSpot
{
    const float FADE_SPEED = 0.8f;
    const string Paid = nameof(Paid);

    /// <summary>Where his companion stands on the planks: at his back while he fishes, and before him when he goes.</summary>
    static readonly Vector3 atHisBack = new(-0.8f, 0.02f, -3.4f), beforeHim = new(0.65f, 0.02f, -6.7f);

    Camera m_pCamera = null!;
    Camera? worldEye;
    bool m_bBusy, m_bShowDialog;

    /// <summary>The hero is here, from the first fade to the last. This is not the switch that every component has.</summary>
    public new bool Enabled { get; private set; }

    /// <summary>A visit lasts until he leaves, also if the game ends meanwhile.</summary>
    bool IsPaid => FishingSpotCost <= 0 || Owner.Was(Paid);

    static WorldGame Hub => WorldGame.Instance;
    /// <summary>He is here, and neither coming nor going.</summary>
    bool IsFishedAt => Enabled && !m_bBusy;

    public void EnableSpot()
    {
        if (Enabled) return;
        if (!IsPaid)
        {
            if (!Store.Pay(Item.ItemID.Gold, FishingSpotCost)) return;
            Owner.Remember(Paid);
            Bargain.Close();
        }
        Hub.Start(Enter());
    }

    public void DisableSpot()
    {
        if (IsFishedAt) Hub.Start(Exit());
    }

    /// <summary>A quest has all the fish that it asked for.</summary>
    public void QuitFishingSession()
    {
        if (Enabled) Hub.Start(LeaveAfter(2));
    }

    public void SetActiveCam() => MoveCamera("CameraPosActive", rate: 8);

    public void SetIdleCam()
    {
        m_pBobber.Reset();
        MoveCamera("CameraPosIdle", rate: 6);
    }

    public void SetRewardCam()
    {
        StopRoutines();
        Put(m_pCamera.Owner, "CameraPosReward");
    }

    /// <summary>The view dips for a moment.</summary>
    public void Jolt(float metres)
    {
        m_pCamera.Owner.Position -= Vector3.UnitY * metres;
        MoveCamera("CameraPosIdle", rate: 12);
    }

    IEnumerator<Wait> Enter()
    {
        (Enabled, m_bBusy) = (true, true);
        GameAudioManager.Instance.FadeOutMusic(0.4f);
        GameAudioManager.Instance.PlayMusicDelayed("Musics/music_fishing", 0.4f, 0.68f);
        Hub.LockInput();
        UIRoot.Instance.FadeToBlack(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);

        Flow(foam: 1, river: 0.55f);
        var hero = Hub.Player;
        Put(hero.Owner, "JoryPos");
        PutCompanion(atHisBack, stays: true);
        Hub.Cam.Owner.Position = hero.Owner.Position - 2 * Owner.Forward;
        Hub.CurrentFishingSpot = this;
        hero.State = WorldPlayer.States.FISHING_IDLE;
        Show(isFishing: true);
        Put(m_pCamera.Owner, "CameraPosIdle");
        // A popup that has come meanwhile must not keep the page away: he could never leave.
        UIManager.Instance.GoToPage("FishingHUD");
        UIRoot.Instance.FadeToTransparent(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);
        m_bBusy = false;
    }

    IEnumerator<Wait> Exit()
    {
        m_bBusy = true;
        if (FishingSpotCost > 0) Owner.Remember(Paid, false);
        GameAudioManager.Instance.FadeOutMusic(FADE_SPEED);
        UIRoot.Instance.FadeToBlack(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);

        Flow(foam: 0.39f, river: 0.165f);
        UIManager.Instance.GoToPage("WorldHUD");
        RemoveFish();
        Show(isFishing: false);
        Put(Hub.Player.Owner, "PlayerExitPos");
        PutCompanion(beforeHim, stays: false);
        Hub.UnlockInput();
        Hub.Player.State = WorldPlayer.States.IDLE;
        Hub.Cam.Restore(0, bInstantRestore: true);
        yield return Wait.Seconds(0.2f);

        if (m_bShowDialog) DialogsManager.Instance.ShowDialog("FishingSpotExpired", Owner);
        m_bShowDialog = false;
        UIRoot.Instance.FadeToTransparent(FADE_SPEED);
        yield return Wait.Seconds(FADE_SPEED);
        GameAudioManager.Instance.PlayOpenWorldMusic();
        (m_bBusy, Enabled) = (false, false);
    }

    IEnumerator<Wait> RunDry()
    {
        yield return Wait.Seconds(1.8f);
        while (IsCatchShown) yield return Wait.Frame;
        SetOpen(false);
        m_bShowDialog = IsFishedAt;
        DisableSpot();
    }

    IEnumerator<Wait> LeaveAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        while (IsCatchShown) yield return Wait.Frame;
        DisableSpot();
    }

    // Leaving before the page has counted it would lose the catch.
    static bool IsCatchShown => Hub.RewardPopup.IsShown() || Hub.FishingHUD is { IsRewarding: true } || WorldGame.IsFading;

    void Show(bool isFishing)
    {
        // The world is drawn once, and as far as its zone allows.
        if (isFishing && (worldEye = Camera.Main) != null) (m_pCamera.Far, m_pCamera.Layers) = (worldEye.Far, worldEye.Layers);
        worldEye?.Enabled = !isFishing;
        m_pCamera.Owner.SetActive(isFishing);
        m_pBobber.Owner.SetActive(isFishing);
    }

    void Flow(float foam, float river)
    {
        if (foamMaterial != null) TexShiftManager.Instance.ChangeMaterial(foamMaterial, foam, new(0, -0.08f), smooth: true);
        if (riverMaterial != null) TexShiftManager.Instance.ChangeMaterial(riverMaterial, river, new(0, 0.1f), smooth: true);
    }

    void Put(SceneObject thing, string place) =>
        (thing.Position, thing.Rotation) = (Owner.Child(place)!.Position, Owner.Child(place)!.Rotation);

    void PutCompanion(Vector3 place, bool stays)
    {
        if (Hub.YsoldeNPC is not { Owner: var companion }) return;
        companion.Position = Owner.PointToWorld(place);
        companion.Need<Follower>().StayStill = stays;
    }

    void MoveCamera(string place, float rate)
    {
        StopRoutines();
        Start(Glide(m_pCamera.Owner, Owner.Child(place)!, rate));
    }

    static IEnumerator<Wait> Glide(SceneObject eye, SceneObject goal, float rate)
    {
        while (Vector3.Distance(eye.Position, goal.Position) > 0.02f || Angles.Apart(eye.Rotation, goal.Rotation) > 0.2f)
        {
            var share = Math.Min(1, rate * TimeManager.deltaTime);
            (eye.Position, eye.Rotation) = (Vector3.Lerp(eye.Position, goal.Position, share),
                Quaternion.Lerp(eye.Rotation, goal.Rotation, share));
            yield return Wait.Frame;
        }
        (eye.Position, eye.Rotation) = (goal.Position, goal.Rotation);
    }
}
