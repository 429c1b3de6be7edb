using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A beetle that sits on a coin or two. Tapped, it drops them and hums away.</summary>
public sealed class Beatle : Component, IGoal
{
    public const float CULL_DISTANCE = 60;

    /// <summary>It has the states "Beatle_Stay" and "Beatle_Fly".</summary>
    public Animator Anim = null!;
    public SceneObject? GFXModel, KillEffect;
    /// <summary>It is back after so many seconds at most; at 0, never.</summary>
    public float RespawnTime;

    (Vector3 Position, Quaternion Rotation) seat;
    float Speed, cullTimer;

    public bool Tapped { get; private set; }

    bool IGoal.IsOver => Tapped;

    protected override void WhenStarted()
    {
        (Speed, seat) = (Chance.Range(2.65f, 3.2f), (Owner.Position, Owner.Rotation));
        Sit();
    }

    protected override void EachFrame()
    {
        if (GFXModel != null) WorldGame.HandleCulling(Owner, GFXModel, CULL_DISTANCE, ref cullTimer, 1.5f);
    }

    public void OnTap()
    {
        if (Tapped) return;
        Tapped = true;
        GameAudioManager.Instance.PlaySound("fire_wham", 0.5f);
        GameAudioManager.Instance.PlaySound("beetle", 0.6f);
        Effects.AddCachedEffect(Owner.Position, KillEffect, 3, cache: false);
        AchievementsManager.Instance.AddStep("ScareBeetles", 1);
        Deeds.Report(QuestStep.GenericTaskTypes.ScareBeetles);
        Pay();
        WorldGame.Instance.Start(FlyAway());
    }

    void Pay()
    {
        if (TapPrize.WinsGem()) TapPrize.Gem(Owner.Position, 1, shake: 0.008f);
        else
        {
            GameAudioManager.Instance.PlaySound("World/money_rocks", 0.5f);
            EffectsManager.Instance.AddCoin(Owner.Position, 1, 0.3f);
            TapPrize.Pay(Chance.Range(2, 4));
        }
        GameData.AddExp(Chance.Range(3, 6));
    }

    IEnumerator<Wait> FlyAway()
    {
        Anim.Play("Beatle_Fly");
        var goal = Owner.Position + Owner.Forward * 3 + new Vector3(0, 10, 0);
        for (var end = TimeManager.time + 6; TimeManager.time <= end;)
        {
            Owner.Position = Owner.Position.Towards(goal, Speed * TimeManager.deltaTime);
            Owner.TurnTo(Owner.Forward, 4 * TimeManager.deltaTime);
            yield return Wait.Frame;
        }
        if (RespawnTime <= 0)
        {
            Owner.Destroy();
            yield break;
        }
        Owner.SetActive(false);
        yield return Wait.Seconds(Chance.Range(RespawnTime / 2, RespawnTime));
        Owner.SetActive(true);
        Sit();
    }

    void Sit()
    {
        (Owner.Position, Owner.Rotation, Tapped) = (seat.Position, seat.Rotation, false);
        Anim.Play("Beatle_Stay", Chance.Range(0f, 1f));
    }
}
