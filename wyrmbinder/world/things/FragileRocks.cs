using Engine;

namespace Wyrmbinder;

/// <summary>A pile that blocks a way until an explosive arrow brings it down.</summary>
public sealed class FragileRocks : Component
{
    /// <summary>The pile as it stands, as it falls (with a clip that starts by itself), and as it lies.</summary>
    public SceneObject FragileRocks_Start = null!, FragileRocks_Anim = null!, FragileRocks_End = null!;
    public SceneObject Particles = null!;
    /// <summary>Shows where to aim.</summary>
    public SceneObject MagmaPointModel = null!;
    /// <summary>From where the fall is seen.</summary>
    public SceneObject? FragileRocksCam;
    /// <summary>What the quests are told afterwards, if anything.</summary>
    public string QuestMsgToSend = "";

    protected override void WhenStarted()
    {
        Particles.SetActive(false);
        Show(Owner.Was("RocksFallen"));
    }

    protected override void WhenEntered(Collider other)
    {
        if (other.Get<Arrow>() is not { ArrowType: not Arrow.ArrowTypes.Normal } arrow) return;
        arrow.OnImpact(Owner);
        RocksFall();
    }

    public void RocksFall()
    {
        var target = Need<SphereCollider>();
        if (!target.Enabled) return;
        target.Enabled = false;

        Beats.Shake(CameraManager.ShakeTypes.Random, 0.028f, 0.7f);
        GameAudioManager.Instance.PlaySound("rocks_big");
        GameAudioManager.Instance.PlaySoundDelayed("rocks_small", 1);
        FragileRocks_Start.SetActive(false);
        FragileRocks_Anim.SetActive(true);
        MagmaPointModel.SetActive(false);
        WorldGame.Instance.Start(Watch());
    }

    void Show(bool isFallen)
    {
        FragileRocks_Anim.SetActive(false);
        FragileRocks_End.SetActive(isFallen);
        FragileRocks_Start.SetActive(!isFallen);
        MagmaPointModel.SetActive(!isFallen);
        Need<SphereCollider>().Enabled = !isFallen;
    }

    IEnumerator<Wait> Watch()
    {
        var archer = Cutaway.BeginWithBow();
        yield return Cutaway.Hold(1);

        if (FragileRocksCam != null) WorldGame.Instance.Cam.StartCamAnim(FragileRocksCam, 4, 2, false);
        Particles.SetActive(true);
        yield return Cutaway.Hold(FragileRocks_Anim.Need<ClipPlayer>().Length + 2);

        foreach (var wait in Cutaway.EndWithBow(archer)) yield return wait;
        Show(isFallen: true);

        // Remembered only together with the message: a quest would wait for ever for rocks that have fallen already.
        if (QuestMsgToSend != "")
        {
            yield return Wait.Seconds(1);
            QuestManager.Instance.Notify(Messages.QuestMsgEvent, QuestMsgToSend, false);
            QuestManager.Instance.SaveActiveQuests();
            Particles.Destroy();
        }
        Owner.Remember("RocksFallen");
    }
}
